namespace MapRoom.Hud;

/// <summary>The tutorial, for as long as it is not completed.</summary>
public sealed class BattleTutorialInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
