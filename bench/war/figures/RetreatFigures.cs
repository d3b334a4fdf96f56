using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>Whether retreats make sense: from enemies who can come, and for longer than a moment.</summary>
internal sealed class RetreatFigures(OrderFigures orders) : WarFigures
{
    private readonly HashSet<int> _givenUp = [], _refilled = [];
    private int _wars, _givenUpTotal, _refilledTotal, _needless;

    public override void BeginWar(ComputerWar war)
    {
        _wars++;
        war.Get<IBattleCommandsQueue>().OnCommandAdded += command => Note(command, war.Battle);
        war.Battle.OnCurrentPlayerChanged += EndMove;
    }

    public override IEnumerable<WarRow> GetRows() =>
    [
        WarRow.Between("Provinces given up and filled again in the same turn, %",
            100.0 * _refilledTotal / Math.Max(1, _givenUpTotal), least: 0, most: 2),
        WarRow.Between("Capitals given up to enemies who can't come, a war", (double)_needless / _wars, least: 0, most: 0),
    ];

    private void Note(IBattleCommand command, IBattle battle)
    {
        if (command is not { type: BattleCommandType.Relocate, participants: [{ troopsBranch: TroopsBranch.Land }, ..] })
            return;
        if (orders.Acting != nameof(RetreatTask))
            NoteRefill(command.destinationProvinceId);
        else if (_givenUp.Add(command.sourceProvinceId) && battle.IsProvinceCapital(command.sourceProvinceId))
            _needless += CanEnemiesEnter(command.sourceProvinceId, battle) ? 0 : 1;
    }

    private void NoteRefill(int provinceId)
    {
        if (_givenUp.Contains(provinceId))
            _refilled.Add(provinceId);
    }

    private void EndMove()
    {
        _givenUpTotal += _givenUp.Count;
        _refilledTotal += _refilled.Count;
        _givenUp.Clear();
        _refilled.Clear();
    }

    private static bool CanEnemiesEnter(int provinceId, IBattle battle)
    {
        var owner = battle.GetProvinceOwnerId(provinceId);
        return battle.GetProvinceNeighbours(provinceId).Any(neighbour => battle.GetProvinceOwnerId(neighbour.provinceId) is var enemy
            && battle.AreInEnemiesRelations(enemy, owner) && neighbour.CanMoveTroopsFrom(provinceId, enemy, TroopsBranch.Land));
    }
}
