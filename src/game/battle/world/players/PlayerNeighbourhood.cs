namespace MapRoom.World;

internal static class PlayerNeighbourhood
{
    /// <summary>Whether one of the player's provinces lies next to the province, be it across a sea route.</summary>
    public static bool IsNeighbourOf(this IPlayer player, IProvince province)
    {
        foreach (var neighbour in province.neighbours)
            if (player.IsOwnerOf(neighbour.provinceId))
                return true;
        return false;
    }
}
