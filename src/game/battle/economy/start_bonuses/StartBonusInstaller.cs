namespace MapRoom.Economy;

/// <summary>
/// The bonus that the player bought for this battle. It loads after the research and the diplomacy points that it changes.
/// </summary>
public sealed class StartBonusInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container) => container.BindSelf<StartBonusInitializer>(eager: true);
}
