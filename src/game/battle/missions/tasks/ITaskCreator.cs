namespace MapRoom.Missions;

public interface ITaskCreator
{
    ITask CreateTask(FullTaskParameters task);
}
