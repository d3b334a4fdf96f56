namespace MapRoom.Tests.Kit;

/// <summary>An installer in one line.</summary>
public sealed class Bindings(Action<ServiceContainer> bind) : IInstaller
{
    public void Install(ServiceContainer container) => bind(container);
}
