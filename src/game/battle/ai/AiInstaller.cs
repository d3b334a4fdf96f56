namespace MapRoom.Ai;

/// <summary>The tasks reach their repository in this order. The players themselves belong to the battle's installer.</summary>
public sealed class AiInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.Bind<IAiBehaviorPresetsConfig, AiBehaviorPresetsConfig>();
        container.Bind<ITargetProvincesSelector, TargetProvincesSelector>(eager: true);
        container.Bind<IAiBattleCommandsExecutor, AiBattleCommandsExecutor>(eager: true);
        container.Bind<IUnitsRelocationOrder, UnitsRelocationOrder>(eager: true);
        BindTasks(container);
        container.Bind<IAiMemory, AiMemory>();
        container.Bind<IAiTasksRepository, AiTasksRepository>();
        container.BindInterfaces<AiController>(eager: true);
    }

    private static void BindTasks(ServiceContainer container)
    {
        container.Bind<IAiTask, PreyAttackTask>(eager: true);
        container.Bind<IAiTask, CounterAttackTask>(eager: true);
        container.Bind<IAiTask, AttackTask>(eager: true);
        container.Bind<IAiTask, OccupyEmptyTask>(eager: true);
        container.Bind<IAiTask, CloseGapsTask>(eager: true);
        container.Bind<IAiTask, FortifyBorderTask>(eager: true);
        container.Bind<IAiTask, PrepareAttackTask>(eager: true);
        container.Bind<IAiTask, CreateSuperiorityTask>(eager: true);
        container.Bind<IAiTask, RestTask>(eager: true);
        container.Bind<IAiTask, DefenseKeyProvincesTask>(eager: true);
        container.Bind<IAiTask, RelocateCloserToBoundaryTask>(eager: true);
        container.Bind<IAiTask, TutorialLandAttackTask>(eager: true);
    }
}
