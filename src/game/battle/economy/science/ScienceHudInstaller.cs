namespace MapRoom.Economy;

/// <summary>The science window and its button.</summary>
public sealed class ScienceHudInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
