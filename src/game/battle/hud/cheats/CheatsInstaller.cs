namespace MapRoom.Hud;

/// <summary>Binds nothing on purpose: no battle that is shipped has the debug panel.</summary>
public sealed class CheatsInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
