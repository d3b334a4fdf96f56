namespace MapRoom.Framework;

public sealed class GameEntryPoint : EntryPoint
{
    public override void Install(ServiceContainer container)
    {
    }
}
