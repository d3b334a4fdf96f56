using MapRoom.Economy;

namespace MapRoom.Events;

/// <summary>Blocks are counted, so an offer that two events have blocked stays so until both have ended.</summary>
public sealed class BlockReinforcementsEffect(
    IEventEffectInfo effectInfo,
    ReinforcementsEffectParameters parameters,
    IReinforcementsRepository reinforcementsRepository,
    IRandom random,
    ITroopsUnitsFactory troopsUnitsFactory)
    : ReinforcementsEventEffect(effectInfo, parameters, reinforcementsRepository, random, troopsUnitsFactory)
{
    public override void Apply() => AddBlocks(1);

    public override void Revert() => AddBlocks(-1);

    private void AddBlocks(int count)
    {
        foreach (var offer in countryReinforcements.Values.SelectMany(offers => offers))
            offer.blockedCount = Math.Max(0, offer.blockedCount + count);
    }
}
