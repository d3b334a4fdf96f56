namespace MapRoom.World;

public sealed record MissionIncomeSettings(string missionId, InitialIncomeSettings[] missionIncome);
