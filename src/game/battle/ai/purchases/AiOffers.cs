using MapRoom.Economy;

namespace MapRoom.Ai;

internal static class AiOffers
{
    /// <summary>Neither blocked nor cooling down, and within the player's means.</summary>
    public static bool CanBeHiredBy(this IReinforcements offer, IPlayer player) =>
        offer is { blockedCount: <= 0, turnsTillUnlock: <= 0 } && offer.hirePrice <= player.availableResources;
}
