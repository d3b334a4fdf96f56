namespace MapRoom.Economy;

/// <summary>The bonus that the player bought for this battle. It loads before the saved battle, which replaces what it gave.</summary>
public sealed class StartBonusInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container) => container.BindSelf<StartBonusInitializer>(eager: true);
}
