using MapRoom.Economy;

namespace MapRoom.Ai;

/// <summary>An offer of reinforcements. One that the country does not have is never bought.</summary>
internal sealed class ReinforcementsPaidEntity(
    IReinforcements? reinforcements, IAiReinforcementsProvider reinforcementsProvider, ReinforcementsPaidDelegate paid)
    : BaseObject, IAiPaidEntity
{
    public bool Purchase(IPlayer player)
    {
        if (reinforcements == null || !reinforcements.CanBeHiredBy(player))
            return false;
        if (!reinforcementsProvider.EnqueueReinforcements(reinforcements, player))
            return false;
        if (Log.IsDetailed)
            Log.Line($"Hire {reinforcements.id}.");
        player.availableResources -= reinforcements.hirePrice;
        paid(reinforcements.id, player.country.id);
        return true;
    }
}
