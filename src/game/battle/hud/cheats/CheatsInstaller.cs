namespace MapRoom.Hud;

/// <summary>Intentionally empty: the debug panel is not part of the shipped game.</summary>
public sealed class CheatsInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
