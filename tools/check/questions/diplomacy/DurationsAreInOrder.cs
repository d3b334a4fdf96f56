using MapRoom.Diplomacy;

namespace MapRoom.ContentCheck;

/// <summary>Does each truce, loan and pause last at least a turn, the shortest no longer than the longest? A pause of 0 never ends.</summary>
public sealed class DurationsAreInOrder : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack) =>
        from row in pack.Get<DiplomacyActionsDurationsConfig>("configs/diplomacy_actions_durations").diplomacyDurationsParameters
        from fault in new[]
        {
            row.minTruce < 1 || row.minTruce > row.maxTruce ? "minTruce" : null,
            row.minDivisionsLend < 1 || row.minDivisionsLend > row.maxDivisionsLend ? "minDivisionsLend" : null,
            row.blockTruce < 1 ? "blockTruce" : null,
            row.blockPeace < 1 ? "blockPeace" : null,
            row.blockAlly < 1 ? "blockAlly" : null,
        }
        where fault != null
        select $"configs/diplomacy_actions_durations.json: {row.scenarioId}.{fault} must be 1 or more, and the shortest time no longer than the longest";
}
