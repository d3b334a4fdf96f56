namespace MapRoom.World;

/// <summary>The asset "configs/release_units_income": what a released unit returns.</summary>
public sealed record UnitsReleaseParameters(ReleaseUnitIncomeScenarioSettings[] scenarios);
