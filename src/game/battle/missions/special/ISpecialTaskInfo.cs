namespace MapRoom.Missions;

public interface ISpecialTaskInfo
{
    /// <summary>In turns of the user.</summary>
    int duration { get; }

    int expReward { get; }

    FullTaskParameters taskParameters { get; }
}
