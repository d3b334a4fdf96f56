using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

/// <summary>Tried each turn from the first to the last one, until it happens.</summary>
public sealed record DiplomacyEvent(
    int id,
    int fromCountryId,
    int toCountryId,
    CountriesRelations newRelation,
    float probability,
    int minTurn,
    int maxTurn);
