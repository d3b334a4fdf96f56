namespace MapRoom.Economy;

/// <summary>The bonus that the player bought for this battle.</summary>
public sealed class StartBonusInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
