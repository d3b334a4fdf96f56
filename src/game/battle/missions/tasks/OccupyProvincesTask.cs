namespace MapRoom.Missions;

/// <summary>Hold certain provinces for some turns without a break; or fail to, as a condition of defeat.</summary>
public sealed class OccupyProvincesTask : Task<OccupyProvincesParameters>
{
    private const int NotHeld = -1;
    private readonly IBattle _battle;
    private int _turnOfStartOccupation = NotHeld;

    public OccupyProvincesTask(ITaskInfo<OccupyProvincesParameters> info, IBattle battle) : base(info)
    {
        _battle = battle;
        battle.OnProvinceOwnerChanged += OnProvinceOwnerChanged;
        Restart();
        UpdateCounter();
    }

    public override int turnsNeeded => GetCurrentCounterNotNegative();

    private bool isHeld => Array.TrueForAll(parameters.provincesIds, id => _battle.IsUserProvince(id) == parameters.isVictoryConditions);

    private int turnsHeld => _battle.turnNumber - _turnOfStartOccupation;

    public override bool IsConditionPerformed() => _turnOfStartOccupation != NotHeld && turnsHeld >= parameters.turns;

    /// <summary>Nobody is told to hold what he has lost.</summary>
    public override bool CheckForFeasibility() => _turnOfStartOccupation != NotHeld;

    protected override int GetCurrentCounter() => _turnOfStartOccupation == NotHeld ? parameters.turns : parameters.turns - turnsHeld;

    /// <summary>Recounted on every call, because a defeat condition may be shown before it is checked this turn.</summary>
    protected override string GetCustomFullDescription() =>
        parameters.turns < 2 ? shortDescription : fullDescription.Fill("[counter]", GetCurrentCounterNotNegative());

    protected override void DoCustomSaveTo(BinaryWriter writer) => writer.Write(_turnOfStartOccupation);

    /// <summary>The mission may have asked for something else when the battle was stored.</summary>
    protected override void DoCustomRestoreFrom(BinaryReader reader)
    {
        var start = reader.ReadInt32();
        _turnOfStartOccupation = isHeld ? start : NotHeld;
    }

    private void OnProvinceOwnerChanged(int oldOwnerId, int newOwnerId, int provinceId)
    {
        if (parameters.provincesIds.Contains(provinceId))
            Restart();
    }

    private void Restart() => _turnOfStartOccupation = isHeld ? _battle.turnNumber : NotHeld;
}
