using MapRoom.Commands;

namespace MapRoom.Ai;

/// <summary>
/// Plans where the reserves of one country march. Each province that is held too weakly calls the nearest ones, the most important
/// province first; whoever isn't called comes closer to the nearest front and waits there.
/// </summary>
internal sealed class Deployment
{
    /// <summary>Of an average unit, to compare a missing guard with the enemies next door.</summary>
    private const float UnitStrength = 80;

    /// <summary>So close to a front, reserves wait for a call. They cover the land behind it, and reach each part of it in time.</summary>
    private const int ReserveDepth = 1;

    /// <summary>Who is farther away would come too late, and be called elsewhere in the meantime.</summary>
    private const int CallRange = 5;

    /// <summary>
    /// Over those next door: enough to attack them. The main enemy attacks with all that he has, and from several sides at once.
    /// </summary>
    private const float Superiority = 1.3f, SuperiorityOverMainEnemy = 2;

    private const int MissionImportance = 5, CapitalImportance = 4, MainEnemyImportance = 3, CityImportance = 2, FrontImportance = 1;

    private readonly IBattle _battle;
    private readonly IPlayer _player;
    private readonly IAiBattleCommandsExecutor _commandsExecutor;
    private readonly MainEnemy _mainEnemy;
    private readonly IAiMemory _memory;
    private readonly List<int> _provinces;
    private readonly List<int> _front;
    private readonly Dictionary<int, List<IPlayerArmyTroopsUnit>> _reserves = [];
    private readonly Queue<March> _marches = [];

    private Deployment(
        IBattle battle, IPlayer player, IAiBattleCommandsExecutor commandsExecutor, MainEnemy mainEnemy, IAiMemory memory)
    {
        (_battle, _player, _commandsExecutor, _mainEnemy, _memory) = (battle, player, commandsExecutor, mainEnemy, memory);
        _provinces = player.GetAllProvinces(LandProvincesFilter.FILTER_ID);
        _front = _provinces.FindAll(battle.HasCountryEnemies(player.country.id)
            ? province => battle.IsFront(province, player.country.id)
            : province => battle.IsBoundary(province, player.country.id));
    }

    public static Queue<March> Plan(
        IBattle battle, IPlayer player, IAiBattleCommandsExecutor commandsExecutor, MainEnemy mainEnemy, IAiMemory memory)
    {
        var deployment = new Deployment(battle, player, commandsExecutor, mainEnemy, memory);
        deployment.FindReserves();
        deployment.StrengthenWeakProvinces();
        deployment.BringTheOthersCloser();
        return deployment._marches;
    }

    private void FindReserves()
    {
        foreach (var province in _provinces)
            if (GetReserves(province) is { Count: > 0 } units)
                _reserves.Add(province, units);
    }

    /// <summary>Less than a unit isn't worth a call: it comes and goes, and would send units to and fro.</summary>
    private void StrengthenWeakProvinces()
    {
        Ranking.SortBestFirst(_provinces, GetImportance, province => province);
        foreach (var province in _provinces)
            if (GetLack(province) is >= UnitStrength and var lack)
                Call(province, lack);
    }

    private void BringTheOthersCloser()
    {
        foreach (var province in _front)
            _reserves.Remove(province);
        var marches = new List<(int Distance, March March)>();
        foreach (var (province, units) in _reserves)
            if (FindWayToFront(province) is var (step, distance) && distance > ReserveDepth)
                marches.Add((distance, new March(province, [step], units)));
        foreach (var (_, march) in marches.OrderBy(it => it.Distance)) // who is in front makes room for the next
            _marches.Enqueue(march);
    }

    /// <summary>What it takes to be stronger than the enemies next door, or the missing units of the guard.</summary>
    private float GetLack(int provinceId)
    {
        var troops = _player.army.GetTroopsAt(provinceId);
        var missingGuards = _battle.GetGuard(provinceId, _player, _commandsExecutor) - troops.GetFightingUnitsTotal();
        var superiority = _mainEnemy.IsNextTo(provinceId, _player) ? SuperiorityOverMainEnemy : Superiority;
        return Math.Max((superiority * GetEnemyStrength(provinceId)) - troops.GetFightingStrength(), UnitStrength * missingGuards);
    }

    private float GetEnemyStrength(int provinceId) => _battle.GetEnemyNeighboursStrength(provinceId, _player.country.id);

    /// <summary>The rested units that may leave, the strongest first. A front gives only what it has beyond its need.</summary>
    private List<IPlayerArmyTroopsUnit> GetReserves(int provinceId)
    {
        var units = _player.army.GetTroopsAt(provinceId).GetReserves(_battle.GetGuard(provinceId, _player, _commandsExecutor));
        var minHealth = _memory.GetVariable(AiMemoryVariable.MinIdleUnitsHealth, defaultValue: 0);
        units.RemoveAll(unit => unit.os < minHealth);
        Ranking.SortBestFirst(units, unit => unit.strength, unit => unit.id);
        if (!_front.Contains(provinceId))
            return units;
        var surplus = _player.army.GetTroopsAt(provinceId).GetSurplus(GetEnemyStrength(provinceId));
        while (units.Count > 0 && units.GetStrength() > surplus)
            units.RemoveAt(0);
        return units;
    }

    private float GetImportance(int provinceId)
    {
        if (DecidesMission(provinceId))
            return MissionImportance;
        if (_battle.IsOwnCapital(provinceId, _player))
            return CapitalImportance;
        if (!_front.Contains(provinceId))
            return 0;
        if (_mainEnemy.IsNextTo(provinceId, _player))
            return MainEnemyImportance;
        return _battle.IsImportant(provinceId) ? CityImportance : FrontImportance;
    }

    /// <summary>Whether the user wants the province, or holds one beside it that he needs.</summary>
    private bool DecidesMission(int provinceId)
    {
        foreach (var neighbour in _battle.GetProvinceNeighbours(provinceId))
            if (_battle.IsEnemyProvince(neighbour.provinceId, _player.country.id)
                && (_commandsExecutor.IsWantedByUser(provinceId) || _commandsExecutor.IsWantedByUser(neighbour.provinceId)))
                return true;
        return false;
    }

    /// <summary>Goes outwards over the country's own land until the province lacks nothing, is full, or nobody is left.</summary>
    private void Call(int provinceId, float lack)
    {
        var freeSlots = _player.GetFreeSlots(provinceId, TroopsBranch.Land);
        var distances = new Dictionary<int, int> { [provinceId] = 0 };
        var queue = new Queue<int>([provinceId]);
        while (lack > 0 && freeSlots > 0 && _reserves.Count > 0 && queue.TryDequeue(out var reached))
            foreach (var neighbour in _battle.GetProvinceNeighbours(reached))
            {
                var source = neighbour.provinceId;
                if (!IsOpen(source, reached) || !distances.TryAdd(source, distances[reached] + 1))
                    continue;
                if (distances[source] < CallRange)
                    queue.Enqueue(source);
                var called = TakeReserves(source, lack, freeSlots);
                if (called.Count == 0)
                    continue;
                called.ForEach(unit => lack -= unit.strength);
                freeSlots -= called.Count;
                _marches.Enqueue(new March(source, GetNextSteps(source, distances), called));
            }
    }

    /// <summary>The first step to the nearest front, and how far it is; null if there is none.</summary>
    private (int Step, int Distance)? FindWayToFront(int provinceId)
    {
        var visited = new HashSet<int> { provinceId };
        var queue = new Queue<(int Province, int FirstStep, int Distance)>([(provinceId, provinceId, 0)]);
        while (queue.TryDequeue(out var reached))
            foreach (var neighbour in _battle.GetProvinceNeighbours(reached.Province))
            {
                var next = neighbour.provinceId;
                if (!_player.IsOwnerOf(next) || !IsOpen(reached.Province, next) || _battle.IsWaterProvince(next) || !visited.Add(next))
                    continue;
                var step = reached.Distance == 0 ? next : reached.FirstStep;
                if (_front.Contains(next))
                    return (step, reached.Distance + 1);
                queue.Enqueue((next, step, reached.Distance + 1));
            }
        return null;
    }

    /// <summary>What has been given up in this turn is neither a goal nor a way.</summary>
    private bool IsOpen(int provinceId, int nextProvinceId) =>
        _player.IsOwnerOf(provinceId)
        && !_battle.IsWaterProvince(provinceId)
        && !_memory.IsMarked(AiMemoryVariable.GivenUpProvinces, nextProvinceId)
        && _battle.CanCross(provinceId, nextProvinceId, TroopsBranch.Land);

    /// <summary>The strongest, but no more than are lacking and have room.</summary>
    private List<IPlayerArmyTroopsUnit> TakeReserves(int provinceId, float lack, int freeSlots)
    {
        if (!_reserves.TryGetValue(provinceId, out var reserves))
            return [];
        var count = 0;
        for (; count < reserves.Count && count < freeSlots && lack > 0; count++)
            lack -= reserves[count].strength;
        var taken = reserves[..count];
        reserves.RemoveRange(0, count);
        if (reserves.Count == 0)
            _reserves.Remove(provinceId);
        return taken;
    }

    private List<int> GetNextSteps(int provinceId, Dictionary<int, int> distances)
    {
        var steps = new List<int>();
        foreach (var neighbour in _battle.GetProvinceNeighbours(provinceId))
            if (distances.TryGetValue(neighbour.provinceId, out var distance) && distance < distances[provinceId]
                && IsOpen(provinceId, neighbour.provinceId))
                steps.Add(neighbour.provinceId);
        return steps;
    }
}
