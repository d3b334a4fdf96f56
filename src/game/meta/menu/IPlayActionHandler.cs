namespace MapRoom.Meta;

public interface IPlayActionHandler
{
    /// <summary>Continues the stored battle or leads to a new one.</summary>
    void ProcessPlayAction();
}
