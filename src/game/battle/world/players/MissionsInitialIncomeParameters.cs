namespace MapRoom.World;

/// <summary>"configs/initial_income".</summary>
public sealed record MissionsInitialIncomeParameters(MissionIncomeSettings[] scenarios);
