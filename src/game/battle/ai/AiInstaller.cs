using MapRoom.Economy;

namespace MapRoom.Ai;

/// <summary>Tasks are registered with their repository in binding order. The players are bound by the battle's installer.</summary>
public sealed class AiInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.Bind<IAiBehaviorPresetsConfig, AiBehaviorPresetsConfig>();
        container.Bind<IAiNavyActionsPresetsConfig, AiNavyActionsPresetsConfig>();
        BindPurchases(container);
        container.Bind<ITargetProvincesSelector, TargetProvincesSelector>(eager: true);
        container.Bind<IAiBattleCommandsExecutor, AiBattleCommandsExecutor>(eager: true);
        container.Bind<IUnitsRelocationOrder, UnitsRelocationOrder>(eager: true);
        BindNavyActions(container);
        BindTasks(container);
        container.Bind<IAiMemory, AiMemory>();
        container.Bind<IAiTasksRepository, AiTasksRepository>();
        container.BindInterfaces<AiController>(eager: true);
    }

    private static void BindPurchases(ServiceContainer container)
    {
        container.Bind<IAiPlayersPaidEntitiesRepository, AiPlayersPaidEntitiesRepository>();
        container.Bind<IAiReinforcementsProvider, AiReinforcementsProvider>();
        container.BindSelf<ArrivalRoom>();
        container.Bind<IAiReinforcementsLocator, LandReinforcementsLocator>(eager: true);
        container.Bind<IAiReinforcementsLocator, NavyReinforcementsLocator>(eager: true);
        container.Bind<IAiReinforcementsProvinceSelector, AiReinforcementsProvinceSelector>();
    }

    private static void BindNavyActions(ServiceContainer container)
    {
        container.Bind<IAiNavyAction, BlowAiNavyAction>(eager: true);
        container.Bind<IAiNavyAction, JoinStrongerFlotillaAiNavyAction>(eager: true);
        container.Bind<IAiNavyAction, LockSeaRoutesAiNavyAction>(eager: true);
        container.Bind<IAiNavyAction, AttackEnemyFlotillaAiNavyAction>(eager: true);
        container.Bind<IAiNavyAction, MoveToEnemyCoastalProvinceAiNavyAction>(eager: true);
        container.Bind<IAiNavyAction, MoveToNearestPortDirectionAiNavyAction>(eager: true);
        container.Bind<IAiNavyAction, MoveToNearestCoastalProvinceDirectionAiNavyAction>(eager: true);
        container.Bind<IAiNavyAction, MoveToNeighbourProvinceAiNavyAction>(eager: true);
        container.Bind<IAiNavyAction, SkipMoveAiNavyAction>(eager: true);
        container.Bind<IAiNavyActionsRepository, AiNavyActionsRepository>();
    }

    private static void BindTasks(ServiceContainer container)
    {
        container.Bind<IAiTask, NavyTask>(eager: true);
        container.Bind<IAiTask, AirForceRedeploymentTask>(eager: true);
        container.Bind<IAiTask, AirBlowTask>(eager: true);
        container.Bind<IAiTask, ArtilleryRetreatTask>(eager: true);
        container.Bind<IAiTask, ArtilleryBlowTask>(eager: true);
        container.Bind<IAiTask, PreyAttackTask>(eager: true);
        container.Bind<IAiTask, CounterAttackTask>(eager: true);
        container.Bind<IAiTask, EncircleAndDestroyTask>(eager: true);
        container.Bind<IAiTask, AttackTask>(eager: true);
        container.Bind<IAiTask, OccupyEmptyTask>(eager: true);
        container.Bind<IAiTask, CloseGapsTask>(eager: true);
        container.Bind<IAiTask, FortifyBorderTask>(eager: true);
        container.Bind<IAiTask, PrepareAttackTask>(eager: true);
        container.Bind<IAiTask, CreateSuperiorityTask>(eager: true);
        container.Bind<IAiTask, RetreatTask>(eager: true);
        container.Bind<IAiTask, RescueEncircledTask>(eager: true);
        container.Bind<IAiTask, RestTask>(eager: true);
        container.Bind<IAiTask, DefenseKeyProvincesTask>(eager: true);
        container.Bind<IAiTask, RelocateCloserToBoundaryTask>(eager: true);
        container.Bind<IAiTask, LandingTask>(eager: true);
        container.Bind<IAiTask, PaymentTask>(eager: true);
        container.Bind<IAiTask, TutorialLandAttackTask>(eager: true);
    }
}
