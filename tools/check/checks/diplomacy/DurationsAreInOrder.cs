namespace MapRoom.ContentCheck;

/// <summary>
/// Does each truce, loan and pause last at least a turn, the shortest no longer than the longest? A pause of 0 never ends.
/// </summary>
public sealed class DurationsAreInOrder : IContentCheck
{
    private const string Address = "configs/diplomacy_actions_durations";

    public void Run(Pack pack, Faults faults)
    {
        foreach (var row in pack.Get<DiplomacyActionsDurationsConfig>(Address).diplomacyDurationsParameters)
        {
            var here = faults.In(Address).At(row.scenarioId);
            here.Expect(row.minTruce > 0 && row.minTruce <= row.maxTruce, "minTruce must be 1 or more and at most maxTruce");
            here.Expect(row.minDivisionsLend > 0 && row.minDivisionsLend <= row.maxDivisionsLend,
                "minDivisionsLend must be 1 or more and at most maxDivisionsLend");
            here.Expect(row.blockTruce > 0 && row.blockPeace > 0 && row.blockAlly > 0,
                "blockTruce, blockPeace and blockAlly must be 1 or more");
        }
    }
}
