namespace MapRoom.World;

public interface IPlayersScienceLevelCounter
{
    float GetScienceLevelFor(IPlayer player);
}
