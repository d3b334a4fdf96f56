namespace MapRoom.Framework;

/// <summary>Binds one subsystem's services. The order of the bindings is the order in which things load, run and are saved.</summary>
public abstract class BaseInstaller : IInstaller
{
    public abstract void Install(ServiceContainer container);
}
