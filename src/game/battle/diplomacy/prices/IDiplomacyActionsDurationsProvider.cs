namespace MapRoom.Diplomacy;

/// <summary>How many turns truces, loans of divisions and blocks last in this scenario. All bounds are inclusive.</summary>
public interface IDiplomacyActionsDurationsProvider
{
    int minTruce { get; }

    int maxTruce { get; }

    int minDivisionsLend { get; }

    int maxDivisionsLend { get; }

    /// <summary>Only offers of a truce, of peace (neutral) and of an alliance can be blocked.</summary>
    int GetBlockDurationFor(CountriesRelations relations);

    int GetRandomTruceDuration();
}
