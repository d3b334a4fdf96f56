using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

public sealed record PendingWarInfo(int aggressorCountryId, int victimCountryId) : IPendingAllyWarInfo;
