namespace MapRoom.Ai;

/// <summary>Finds the bases from which new troops have the shortest way to where they are needed.</summary>
internal static class FrontBases
{
    /// <summary>
    /// The candidates that are closest to the front against the main enemy, or else to any front, where the enemy is stronger if
    /// possible. None, if no front can be reached over the player's own land.
    /// </summary>
    public static IReadOnlyList<int> SelectNearestToFront(
        this IBattle battle, IReadOnlyList<int> candidates, IPlayer player, MainEnemy mainEnemy)
    {
        var front = player.GetAllProvinces(LandProvincesFilter.FILTER_ID)
            .FindAll(province => battle.IsFront(province, player.country.id));
        var mainFront = front.FindAll(province => mainEnemy.IsNextTo(province, player));
        foreach (var goals in new[] { SelectEndangered(mainFront), mainFront, SelectEndangered(front), front })
            if (battle.SelectNearest(candidates, goals, player) is { Count: > 0 } nearest)
                return nearest;
        return [];

        List<int> SelectEndangered(List<int> provinces) => provinces.FindAll(province => battle.IsEndangered(province, player));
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
