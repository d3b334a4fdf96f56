using MapRoom.Economy;

namespace MapRoom.Ai;

public sealed class AiReinforcementsProvider(
    IReinforcementsRepository reinforcementsRepository, IAiReinforcementsProvinceSelector provinceSelector,
    IReinforcementsQueue reinforcementsQueue)
    : BaseObject, IAiReinforcementsProvider
{
    public IReinforcements? GetReinforcementsBy(string reinforcementsId, int playerCountryId) =>
        reinforcementsRepository.GetReinforcementsFor(playerCountryId)?.FirstOrDefault(offer => offer.id == reinforcementsId);

    public bool EnqueueReinforcements(IReinforcements reinforcements, IPlayer player)
    {
        var destination = provinceSelector.SelectProvinceFor(reinforcements, player);
        if (destination < 0)
            return false;
        reinforcementsQueue.Enqueue(
            reinforcements.type, player.country.id, reinforcements.unitsType, reinforcements.unitsTotal, destination);
        reinforcementsRepository.LockReinforcement(player.country.id, reinforcements.id);
        return true;
    }
}
