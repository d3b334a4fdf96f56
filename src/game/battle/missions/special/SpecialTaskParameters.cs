namespace MapRoom.Missions;

public sealed record SpecialTaskParameters(int duration, int expReward, FullTaskParameters taskParameters) : ISpecialTaskInfo;
