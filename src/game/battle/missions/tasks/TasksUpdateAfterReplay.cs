using MapRoom.Playback;

namespace MapRoom.Missions;

/// <summary>Uprisings fight and events are answered in the middle of a replay, which the goals don't hear of until it ends.</summary>
public sealed class TasksUpdateAfterReplay : BaseObject
{
    public TasksUpdateAfterReplay(ICinema cinema, ITasksUpdateNotifier tasksUpdateNotifier) =>
        cinema.OnMoviesFinished += tasksUpdateNotifier.UpdateTasks;
}
