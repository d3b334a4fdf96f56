namespace MapRoom.Ai;

/// <summary>Finds the bases from which new troops have the shortest way to where they are needed.</summary>
internal static class FrontBases
{
    /// <summary>
    /// The candidates that are closest to a front where the enemy is stronger, or else to any front. None, if no front can be reached
    /// over the player's own land.
    /// </summary>
    public static IReadOnlyList<int> SelectNearestToFront(this IBattle battle, IReadOnlyList<int> candidates, IPlayer player)
    {
        var front = player.GetAllProvinces(LandProvincesFilter.FILTER_ID)
            .FindAll(province => battle.HasEnemyNeighbour(province, player.country.id));
        var endangered = front.FindAll(province => battle.IsEndangered(province, player));
        var nearest = battle.SelectNearest(candidates, endangered, player);
        return nearest.Count > 0 ? nearest : battle.SelectNearest(candidates, front, player);
    }

    private static List<int> SelectNearest(this IBattle battle, IReadOnlyList<int> candidates, List<int> frontier, IPlayer player)
    {
        var reached = new HashSet<int>(frontier);
        while (frontier.Count > 0)
        {
            if (frontier.FindAll(candidates.Contains) is { Count: > 0 } nearest)
                return nearest;
            frontier = frontier.SelectMany(province => battle.GetOwnLandAround(province, player)).Where(reached.Add).ToList();
        }
        return [];
    }
}
