namespace MapRoom.DiplomacyAi;

/// <summary>The asset "configs/diplomacy_events": wars and alliances that history suggests.</summary>
public sealed record DiplomacyEventsConfig(ScenarioDiplomacyEvents[] scenariosEvents);
