namespace MapRoom.Economy;

/// <summary>The rules of research.</summary>
public sealed class ScienceInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
