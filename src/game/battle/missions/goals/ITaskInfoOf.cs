namespace MapRoom.Missions;

/// <summary>A goal with its kind's parameters, or a group with its children.</summary>
public interface ITaskInfo<out T> : ITaskInfo
{
    T parameters { get; }
}
