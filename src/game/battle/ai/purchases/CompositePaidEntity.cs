using MapRoom.Economy;

namespace MapRoom.Ai;

/// <summary>A group of entries, of which a random one is bought.</summary>
internal sealed class CompositePaidEntity(IAiPaidEntity[] entities, IRandom random) : BaseObject, IAiPaidEntity
{
    public bool Purchase(IPlayer player)
    {
        random.SwapEach(entities);
        foreach (var entity in entities)
            if (entity.Purchase(player))
                return true;
        return false;
    }
}
