namespace MapRoom.Missions;

public sealed record DiplomacyActionTaskParameters(DiplomacyAction action = DiplomacyAction.StartWar, int? countryId = null);
