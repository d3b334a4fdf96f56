namespace MapRoom.Diplomacy;

/// <summary>The asset "configs/diplomacy_actions": what each action costs.</summary>
public sealed record DiplomacyActionsConfig(ScenarioDiplomacyActionsParameters[] scenarioDiplomacyParameters);
