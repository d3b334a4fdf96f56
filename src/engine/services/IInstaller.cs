namespace MapRoom.Engine.Services;

/// <summary>Binds the services of one subsystem.</summary>
public interface IInstaller
{
    void Install(ServiceContainer container);
}
