namespace MapRoom.World;

public sealed class ResourcesInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.Bind<IResourcesPaymentTransaction, ResourcesPaymentTransaction>(eager: true);
        container.Bind<IPlayersTurnIncomeCounter, PlayersTurnIncomeCounter>(eager: true);
        container.Bind<IBattleTurnStartAction, ApplyPlayersIncomeBattleTurnStartAction>(eager: true);
    }
}
