namespace MapRoom.Playback;

/// <summary>The popup and the list of news.</summary>
public sealed class NotificationsHudInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
