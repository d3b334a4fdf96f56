namespace MapRoom.Ai;

/// <summary>Finds the bases from which new troops have the shortest way to where they are needed.</summary>
internal static class FrontBases
{
    /// <summary>
    /// The candidates that are closest to a front where the enemy is stronger, or else to any front. All of them, if no front can be
    /// reached over the player's own land.
    /// </summary>
    public static IReadOnlyList<int> SelectNearestToFront(this IBattle battle, IReadOnlyList<int> candidates, IPlayer player)
    {
        if (candidates.Count < 2)
            return candidates;
        var front = player.GetAllProvinces(LandProvincesFilter.FILTER_ID)
            .FindAll(province => battle.HasEnemyNeighbour(province, player.country.id));
        var endangered = front.FindAll(province => battle.GetEnemyNeighboursStrength(province, player.country.id)
            > player.army.GetTroopsAt(province).GetFightingStrength());
        return battle.SelectNearest(candidates, endangered.Count > 0 ? endangered : front, player);
    }

    private static IReadOnlyList<int> SelectNearest(
        this IBattle battle, IReadOnlyList<int> candidates, List<int> frontier, IPlayer player)
    {
        var reached = new HashSet<int>(frontier);
        while (frontier.Count > 0)
        {
            if (frontier.FindAll(candidates.Contains) is { Count: > 0 } nearest)
                return nearest;
            frontier = frontier.SelectMany(province => battle.GetOwnLandAround(province, player)).Where(reached.Add).ToList();
        }
        return candidates;
    }
}
