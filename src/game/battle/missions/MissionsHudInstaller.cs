namespace MapRoom.Missions;

/// <summary>Shows special tasks and the end of the battle.</summary>
public sealed class MissionsHudInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.BindInterfaces<SpecialTaskNotification>(eager: true);
        container.BindInterfaces<SpecialTasksMovieClipsProducer>(eager: true);
        container.BindInterfaces<VictoryMovieClipProducer>(eager: true);
        container.BindInterfaces<DefeatMovieClipProducer>(eager: true);
        container.BindSelf<TasksUpdateAfterReplay>(eager: true);
    }
}
