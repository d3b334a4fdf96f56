namespace MapRoom.Ai;

/// <summary>Several entries, of which one is bought by chance.</summary>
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
