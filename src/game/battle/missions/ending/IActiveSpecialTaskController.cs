namespace MapRoom.Missions;

public delegate void SpecialTaskCompletedDelegate(string taskDescription, int expReward);

/// <summary>The extra goal that a battle sets from time to time.</summary>
public interface IActiveSpecialTaskController
{
    event SpecialTaskCompletedDelegate OnTaskCompleted;
}
