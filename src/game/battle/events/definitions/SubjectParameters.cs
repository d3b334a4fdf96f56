using MapRoom.Diplomacy;

namespace MapRoom.Events;

/// <summary>Which countries take part; -1 stands for the main country.</summary>
public sealed record SubjectParameters(
    int[] specificCountriesIds,
    bool isAlliance,
    bool isPlayerNeighbour,
    CountriesRelations relationsToUser,
    int minAmount,
    int maxAmount,
    bool isMilitaryPowerImportant,
    int militaryPower);
