namespace MapRoom.Diplomacy;

/// <summary>The asset "configs/diplomacy_actions_durations".</summary>
public sealed record DiplomacyActionsDurationsConfig(ScenarioDiplomacyActionsDurationsParameters[] diplomacyDurationsParameters);
