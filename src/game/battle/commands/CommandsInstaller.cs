namespace MapRoom.Commands;

/// <summary>Orders and combat. Combat kinds are tried, and command kinds offered, in binding order.</summary>
public sealed class CommandsInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        BindExecution(container);
        container.BindInterfaces<TroopsSelector>();
        container.BindInterfaces<TroopsActionSelector>();
        BindFactories(container);
        container.Bind<IBattleCommandsCreator, BattleCommandsCreator>(eager: true);
        container.BindInterfaces<DefensedProvincesProvider>(eager: true);
    }

    private static void BindExecution(ServiceContainer container)
    {
        container.BindSelf<BattleCombatExecutionState>(eager: true);
        container.Bind<IBetweenTroopsCombat, LandAttackCombat>();
        container.Bind<IBetweenTroopsCombat, NavyAttackCombat>();
        container.Bind<IBetweenTroopsCombat, DistantBlowCombat>();
        container.Bind<IBetweenTroopsCombat, AirBlowCombat>();
        container.Bind<IBattleCommandExecutionSetSelector, BattleCommandExecutionSetSelector>();
        container.Bind<ITroopsRelocationLogic, TroopsRelocationLogic>();
        container.Bind<IBattleCommandsExecutor, BattleCommandsExecutor>();
        container.Bind<IBattleCommandsQueue, BattleCommandsQueue>();
        container.BindSelf<BattleCommandPerformedActionsExecutor>(eager: true);
    }

    private static void BindFactories(ServiceContainer container)
    {
        container.Bind<IBattleCommandFactory, LandTroopsRelocateCommandFactory>(eager: true);
        container.Bind<IBattleCommandFactory, AirTroopsRelocateCommandFactory>(eager: true);
        container.Bind<IBattleCommandFactory, NavyTroopsRelocateCommandFactory>(eager: true);
        container.BindInterfaces<AttackCommandFactory>(eager: true);
        container.BindInterfaces<SupportCommandFactory>(eager: true);
        container.BindInterfaces<NavyBlowCommandFactory>(eager: true);
        container.BindInterfaces<AirBlowCommandFactory>(eager: true);
        container.BindInterfaces<ArtilleryBlowCommandFactory>(eager: true);
        container.Bind<IBattleCommandFactory, RelocateToAllyTerritoryCommandFactory>(eager: true);
    }
}
