namespace MapRoom.Commands;

public sealed class BattleCommand : BaseObject, IBattleCommand
{
    private readonly IBattle _battle;
    private readonly List<IPlayerArmyTroopsUnit> _units = [];

    public BattleCommand(
        BattleCommandType type,
        IBattle battle,
        int sourceProvinceId,
        int destinationProvinceId,
        IReadOnlyList<IPlayerArmyTroopsUnit> units)
    {
        if (units.Count == 0)
            throw new ArgumentException($"{type} from province {sourceProvinceId} to {destinationProvinceId} has no units.", nameof(units));
        _battle = battle;
        this.type = type;
        this.sourceProvinceId = sourceProvinceId;
        this.destinationProvinceId = destinationProvinceId;
        AddUnits(units);
        troopsBranch = _units[0].troopsBranch;
    }

    public event BattleCommandParticipantsChangedDelegate? OnParticipantsChanged;

    public TroopsBranch troopsBranch { get; }

    public BattleCommandType type { get; }

    public int sourceProvinceId { get; }

    public int destinationProvinceId { get; }

    public bool usedToRelocateParticipants => type is BattleCommandType.Relocate or BattleCommandType.Attack;

    public IReadOnlyList<IPlayerArmyTroopsUnit> participants => _units;

    private IPlayerArmyTroops? troopsAtSource => _battle.currentPlayer.army.GetTroopsAt(sourceProvinceId);

    private float distance => _battle.GetWorldDistanceBetween(sourceProvinceId, destinationProvinceId);

    public bool CanChangeParticipants()
    {
        if (_units.Count > 1)
            return true;
        return troopsAtSource is { } troops && troops.GetIdleUnits(troopsBranch).Any(CouldReplaceParticipant);
    }

    public IReadOnlyList<IPlayerArmyTroopsUnit> GetPossibleParticipants()
    {
        if (troopsAtSource is not { } troops)
            return [.. _units];
        var isRanged = troopsBranch == TroopsBranch.Air || (troopsBranch == TroopsBranch.Land && type == BattleCommandType.Blow);
        var neededRange = isRanged ? distance : float.MinValue;
        var possible = new List<IPlayerArmyTroopsUnit>();
        for (var i = 0; i < troops.GetUnitsTotal(troopsBranch); i++)
        {
            var unit = troops.GetUnitAt(i, troopsBranch);
            if (_units.Contains(unit) || (unit.state == TroopsUnitState.Idle && CouldJoin(unit, neededRange)))
                possible.Add(unit);
        }
        return possible;
    }

    public int GetUnitsTotalAtDestination() =>
        _battle.GetProvinceTroops(destinationProvinceId)?.GetUnitsTotal(troopsBranch) ?? 0;

    public void ReleaseUnits()
    {
        foreach (var unit in _units)
            unit.SetBusy(false);
        _units.Clear();
    }

    public void ReplaceParticipantsBy(IReadOnlyList<IPlayerArmyTroopsUnit> units)
    {
        ReleaseUnits();
        AddUnits(units);
        OnParticipantsChanged?.Invoke(this);
    }

    private void AddUnits(IReadOnlyList<IPlayerArmyTroopsUnit> units)
    {
        foreach (var unit in units)
        {
            unit.SetBusy(true);
            _units.Add(unit);
        }
    }

    private bool CouldReplaceParticipant(IPlayerArmyTroopsUnit unit) => (troopsBranch, type) switch
    {
        (TroopsBranch.Land, BattleCommandType.Attack or BattleCommandType.Support) => !unit.IsArtillery(),
        (TroopsBranch.Land, BattleCommandType.Blow) => unit.IsArtillery() && unit.range >= distance,
        (TroopsBranch.Air, _) => unit.range >= distance,
        (TroopsBranch.Navy, BattleCommandType.Blow) => unit.CanStrikeLand(),
        _ => true,
    };

    private bool CouldJoin(IPlayerArmyTroopsUnit unit, float neededRange) =>
        type is BattleCommandType.Attack or BattleCommandType.Support ? !unit.IsArtillery() : unit.range > neededRange;
}
