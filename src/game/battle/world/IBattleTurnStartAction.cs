namespace MapRoom.World;

/// <summary>Something that happens at the start of every turn but the first, in binding order.</summary>
public interface IBattleTurnStartAction
{
    void Perform();
}
