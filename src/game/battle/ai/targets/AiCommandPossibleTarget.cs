namespace MapRoom.Ai;

public delegate bool ProvinceCheck(int provinceId, IBattle battle);

/// <summary>A candidate target province, with the queries that tasks use to rate it.</summary>
public sealed class AiCommandPossibleTarget(int provinceId, IBattle battle)
{
    /// <summary>The distance to anything beyond the search limit.</summary>
    public const int Unreachable = int.MaxValue;

    private const int SearchBound = 20;

    public int provinceId { get; } = provinceId;

    /// <summary>One sum over all units of the branches for each function.</summary>
    public float[] GetUnitsParamsSum(TroopsBranch[] unitsBranches, Func<IPlayerArmyTroopsUnit, float>[] getParamValue)
    {
        var sums = new float[getParamValue.Length];
        if (battle.GetProvinceTroops(provinceId) is not { } troops)
            return sums;
        foreach (var branch in unitsBranches)
            for (var i = 0; i < troops.GetUnitsTotal(branch); i++)
                AddTo(sums, troops.GetUnitAt(i, branch), getParamValue);
        return sums;
    }

    public IReadOnlyList<IPlayerArmyTroopsUnit>? GetIdleUnits(TroopsBranch branch) =>
        battle.GetProvinceTroops(provinceId)?.GetIdleUnits(branch);

    /// <summary>Steps to the nearest province with the property. Those on the way must be walkable, the two ends need not.</summary>
    public int GetDistanceToNearest(ProvinceCheck canWalkTroughProvinceCheck, ProvinceCheck provincePossessesPropertyCheck)
    {
        List<int> frontier = [provinceId];
        List<int> next = [];
        Span<bool> visited = stackalloc bool[short.MaxValue + 1]; // maps store province ids in 16 bits
        for (var distance = 1; distance < SearchBound && frontier.Count > 0; distance++)
        {
            Expand(frontier, next, visited);
            (frontier, next) = (next, frontier);
            if (frontier.Exists(reached => provincePossessesPropertyCheck(reached, battle)))
                return distance;
            frontier.RemoveAll(reached => reached == provinceId || !canWalkTroughProvinceCheck(reached, battle));
        }
        return Unreachable;
    }

    private void Expand(List<int> frontier, List<int> next, Span<bool> visited)
    {
        next.Clear();
        foreach (var reached in frontier)
        {
            var neighbours = battle.GetProvinceNeighbours(reached);
            for (var i = 0; i < neighbours.Count; i++) // foreach would allocate an enumerator for each province
            {
                var neighbour = neighbours[i].provinceId;
                if (!visited[neighbour])
                    next.Add(neighbour);
                visited[neighbour] = true;
            }
        }
    }

    private static void AddTo(float[] sums, IPlayerArmyTroopsUnit unit, Func<IPlayerArmyTroopsUnit, float>[] getParamValue)
    {
        for (var i = 0; i < sums.Length; i++)
            sums[i] += getParamValue[i](unit);
    }
}
