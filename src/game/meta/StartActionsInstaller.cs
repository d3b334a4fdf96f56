namespace MapRoom.Meta;

/// <summary>What happens when the menus open.</summary>
public sealed class StartActionsInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
