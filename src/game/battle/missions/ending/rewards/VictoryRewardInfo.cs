namespace MapRoom.Missions;

public sealed record VictoryRewardInfo(int ipReward, int expReward, bool gameCanBeContinued, string? closedReasonId) : IVictoryRewardInfo;
