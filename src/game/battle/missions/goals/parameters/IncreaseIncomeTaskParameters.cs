namespace MapRoom.Missions;

public sealed record IncreaseIncomeTaskParameters(int income = 0);
