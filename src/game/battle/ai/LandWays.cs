using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>The shortest ways over a country's own land to the nearest goal. One search from the goals serves all provinces.</summary>
internal sealed class LandWays
{
    private readonly IBattle _battle;
    private readonly IPlayer _player;
    private readonly Dictionary<int, int> _distances;

    public LandWays(IBattle battle, IPlayer player, Predicate<int> isGoal)
    {
        (_battle, _player) = (battle, player);
        _distances = new Dictionary<int, int>(player.provincesTotal);
        var queue = new Queue<int>(player.provincesTotal);
        for (var i = 0; i < player.provincesTotal; i++)
            if (player.GetProvinceAt(i) is var province && !battle.IsWaterProvince(province) && isGoal(province))
                Reach(province, distance: 0, queue);
        while (queue.TryDequeue(out var reached))
            foreach (var neighbour in battle.GetProvinceNeighbours(reached))
                if (IsOpen(neighbour, reached))
                    Reach(neighbour.provinceId, _distances[reached] + 1, queue);
    }

    /// <summary>The first step from a province that is no goal; null if there is no way, or no way of that length has room yet.</summary>
    public int? FindStepFrom(int provinceId)
    {
        if (!_distances.TryGetValue(provinceId, out var distance))
            return null;
        int? step = null;
        foreach (var neighbour in _battle.GetProvinceNeighbours(provinceId))
            if (IsOpen(neighbour, provinceId) && _distances[neighbour.provinceId] < distance
                && _player.GetFreeSlots(neighbour.provinceId, TroopsBranch.Land) > 0)
                step = Math.Min(step ?? neighbour.provinceId, neighbour.provinceId);
        return step;
    }

    private void Reach(int provinceId, int distance, Queue<int> queue)
    {
        if (_distances.TryAdd(provinceId, distance))
            queue.Enqueue(provinceId);
    }

    private bool IsOpen(IProvinceNeighbour neighbour, int provinceId) =>
        _player.IsOwnerOf(neighbour.provinceId)
        && !_battle.IsWaterProvince(neighbour.provinceId)
        && neighbour.CanMoveTroopsFrom(provinceId, _player.country.id, TroopsBranch.Land);
}
