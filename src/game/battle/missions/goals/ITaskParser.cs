namespace MapRoom.Missions;

/// <summary>Turns the task trees of missions into goals with finished texts.</summary>
public interface ITaskParser
{
    ITaskInfo ParseTask(FullTaskParameters task);

    ITaskInfo ParseTask(ITaskParameters task);
}
