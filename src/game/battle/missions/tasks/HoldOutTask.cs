namespace MapRoom.Missions;

/// <summary>A country survives for some turns.</summary>
public sealed class HoldOutTask : Task<HoldOutParameters>
{
    private readonly IBattle _battle;
    private readonly IPlayer _player;
    private int _startedTurnNumber;

    public HoldOutTask(ITaskInfo<HoldOutParameters> info, IBattle battle, IPlayersRepository playersRepository) : base(info)
    {
        _battle = battle;
        _player = playersRepository.GetPlayerOf(parameters.countryId, info);
        _startedTurnNumber = battle.turnNumber;
        UpdateCounter();
    }

    public override bool isLost => _player.isDestroyed;

    public override int turnsNeeded => GetCurrentCounterNotNegative();

    public override bool IsConditionPerformed() => GetCurrentCounter() <= 0 && !_player.isDestroyed;

    public override bool CheckForFeasibility() => !_player.isDestroyed;

    protected override int GetCurrentCounter() => parameters.turns + _startedTurnNumber - _battle.turnNumber;

    /// <summary>Recounted on every call, because a defeat condition may be shown before it is checked this turn.</summary>
    protected override string GetCustomFullDescription() => fullDescription
        .Fill("[counter]", GetCurrentCounterNotNegative())
        .Fill("[turns_after]", Math.Max(0, GetCurrentCounter() - 1)); // the last turn still has a counter of 1

    protected override void DoCustomSaveTo(BinaryWriter writer) => writer.Write(_startedTurnNumber);

    protected override void DoCustomRestoreFrom(BinaryReader reader) => _startedTurnNumber = reader.ReadInt32();
}
