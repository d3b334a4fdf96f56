using MapRoom.Diplomacy;

namespace MapRoom.Events;

/// <summary>How the countries of an event are chosen. "User" means the event's main country, which may be a computer player.</summary>
public interface ISubjectInfo
{
    bool isAlliancesChoosing { get; }

    /// <summary>When there are any, nothing is drawn and no filter counts.</summary>
    IReadOnlyList<int> specificCountriesIds { get; }

    /// <summary>None lets every relation pass.</summary>
    CountriesRelations relationsToUser { get; }

    bool isNeighbourToUser { get; }

    /// <summary>-1 takes all that pass.</summary>
    int minRandom { get; }

    int maxRandom { get; }

    /// <summary>0 is the middle, above it counts from the weakest, below it from the strongest. Null leaves it to chance.</summary>
    int? militaryPowerIndicator { get; }
}
