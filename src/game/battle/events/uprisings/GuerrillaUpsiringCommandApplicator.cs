using MapRoom.Commands;

namespace MapRoom.Events;

public sealed class GuerrillaUpsiringCommandApplicator(
    IBattle battle, IBattleCommandsExecutor commandsExecutor, ITroopsUnitsFactory unitsFactory)
    : BaseObject, IGuerrillaUpsiringCommandApplicator, IBattleProgressChunk, IBattleProgressSaveEvent
{
    private readonly List<IBattleCommand> _pendingGuerrillaUprising = [];

    public event BattleProgressSaveEventRaisedDelegate? OnRaised;

    public IReadOnlyList<int> pendingProvinces => _pendingGuerrillaUprising.ConvertAll(command => command.destinationProvinceId);

    public string progressChunkId => "guerrilla";

    public void AddAttackCommand(int destinationProvinceId, IReadOnlyList<IPlayerArmyTroopsUnit> units)
    {
        if (CreateCommand(BattleCommandType.Attack, destinationProvinceId, units) is { } attack)
            _pendingGuerrillaUprising.Add(attack);
    }

    public IReadOnlyList<IBattleCommandsExecutionResult> ApplyPendingCommands()
    {
        var attacks = _pendingGuerrillaUprising.ToArray();
        _pendingGuerrillaUprising.Clear();
        var results = new List<IBattleCommandsExecutionResult>();
        foreach (var attack in attacks)
            if (FitToOwner(attack) is { } command)
                results.Add(commandsExecutor.ExecuteCommands([command]));
        OnRaised?.Invoke();
        return results;
    }

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        writer.Write(_pendingGuerrillaUprising.Count);
        foreach (var attack in _pendingGuerrillaUprising)
        {
            writer.Write(attack.destinationProvinceId);
            writer.WriteNumbers([.. attack.participants.Select(unit => (int)unit.type)]);
        }
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        var reader = SavedState.Read(save);
        for (var left = reader.ReadCount(2 * sizeof(int)); left > 0; left--)
        {
            var provinceId = reader.ReadProvinceId(battle);
            AddAttackCommand(provinceId, unitsFactory.CreateGuerrillas(reader.ReadNumbers().Select(type => (TroopsUnitType)type)));
        }
    }

    /// <summary>Where the guerrillas rule already there is nobody to fight: the new ones join them as far as there is room.</summary>
    private IBattleCommand? FitToOwner(IBattleCommand attack)
    {
        if (battle.GetProvinceOwnerId(attack.destinationProvinceId) != unitsFactory.guerrillaCountryId)
            return attack;
        var room = PlayerArmy.MAX_UNITS_IN_DIVISION - attack.GetUnitsTotalAtDestination();
        return CreateCommand(BattleCommandType.Relocate, attack.destinationProvinceId, [.. attack.participants.Take(room)]);
    }

    private BattleCommand? CreateCommand(BattleCommandType type, int provinceId, IReadOnlyList<IPlayerArmyTroopsUnit> units) =>
        units.Count > 0 ? new BattleCommand(type, battle, Battle.UprisingProvinceId, provinceId, units) : null;
}
