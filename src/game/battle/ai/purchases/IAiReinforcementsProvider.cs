using MapRoom.Economy;

namespace MapRoom.Ai;

/// <summary>The AI's access to reinforcements.</summary>
public interface IAiReinforcementsProvider
{
    IReinforcements? GetReinforcementsBy(string reinforcementsId, int playerCountryId);

    /// <summary>Chooses a province, orders the units and starts the offer's cooldown. False without a province; the caller pays.</summary>
    bool EnqueueReinforcements(IReinforcements reinforcements, IPlayer player);
}
