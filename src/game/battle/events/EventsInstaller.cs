namespace MapRoom.Events;

/// <summary>The rules of events, their effects and uprisings.</summary>
public sealed class EventsInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
