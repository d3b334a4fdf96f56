namespace MapRoom.Missions;

public sealed class MissionsInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.Bind<ITasksUpdateNotifier, TasksUpdateNotifier>();
        container.Bind<ITaskCreator, BattleTaskCreator>();
        container.Bind<IVictoryRewardSaver, VictoryRewardSaver>();
        container.Bind<IVictoryModel, VictoryModel>();
        container.BindInterfaces<VictoryController>();
        container.BindInterfaces<LastVictoryReward>(eager: true);
        container.Bind<IDefeatModel, DefeatModel>();
        container.BindInterfaces<DefeatController>();
        container.Bind<ITasksFactory, TasksFactory>();
        container.Bind<IActiveSpecialTaskController, ActiveSpecialTaskController>();
        container.BindInterfaces<SpecialTasksActivateBattleTurnStartAction>(eager: true);
        container.BindSelf<SpecialTasksStatisticsSaver>(eager: true);
        container.BindInterfaces<EndGameTracker>();
        container.BindInterfaces<BattleGoals>(eager: true);
        container.BindInterfaces<EndGameController>(eager: true);
        container.Bind<IEndGameModel, EndGameModel>();
        container.BindInterfaces<ExperienceRewardProvider>(eager: true);
    }
}
