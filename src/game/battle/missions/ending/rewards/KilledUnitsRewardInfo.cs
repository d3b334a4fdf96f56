namespace MapRoom.Missions;

public sealed record KilledUnitsRewardInfo(int amount = 0, int experience = 0) : IKilledUnitsRewardInfo;
