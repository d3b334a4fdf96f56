namespace MapRoom.World;

internal sealed class PlayerArmyTroopsUnit : BaseObject, IPlayerArmyTroopsUnit
{
    public const int StartHealth = 85;

    private const int FullHealth = 100;
    private const int DeadlyHealth = 50;
    private const int Regeneration = 10;

    private readonly ICountryUnitData _settings;
    private readonly IUnitsBonusesProvider? _bonuses;
    private readonly bool _belongsToUserPlayer;
    private int _turnMovesTotal;

    public PlayerArmyTroopsUnit(int id, ICountryUnitData settings, IUnitsBonusesProvider? bonuses, bool belongsToUserPlayer)
    {
        _settings = settings;
        _bonuses = bonuses;
        _belongsToUserPlayer = belongsToUserPlayer;
        this.id = id;
        troopsBranch = TroopsBranches.Of(settings.unitType);
        os = StartHealth;
    }

    public PlayerArmyTroopsUnit(ICountryUnitData settings, IUnitsBonusesProvider? bonuses, BinaryReader state)
    {
        _settings = settings;
        _bonuses = bonuses;
        troopsBranch = TroopsBranches.Of(settings.unitType);
        id = state.ReadInt32();
        os = state.ReadInt32();
        _belongsToUserPlayer = state.ReadBoolean();
        this.state = state.ReadEnum<TroopsUnitState>();
        _turnMovesTotal = state.ReadInt32();
    }

    public event PlayerArmyTroopsUnitDeadDelegate? OnDead;
    public event PlayerArmyTroopsUnitStateChangedDelegate? OnStateChanged;

    public int id { get; }

    public TroopsUnitType type => _settings.unitType;

    public TroopsBranch troopsBranch { get; }

    public string nameLocalizationId => _settings.nameLocalizationId;

    public string descriptionLocalizationId => _settings.descriptionLocalizationId;

    public TroopsUnitState state { get; private set; }

    public int movePoints => _settings.movePoints - _turnMovesTotal;

    public int os { get; private set; }

    public int damageTillDeath => Math.Max(os - DeadlyHealth, 0);

    public float osFraction => (os - DeadlyHealth) / (float)(FullHealth - DeadlyHealth);

    public bool alive => os > DeadlyHealth;

    public IReadOnlyList<TroopsParameters> allParameters => _settings.allParameters;

    public int range => GetParameterValue(TroopsParameters.Range, combatInfo: null);

    public float strength => alive ? _settings.strengthFactor * os : 0;

    public int level => _settings.GetLevelCurrentValue();

    public int experience => _settings.experience;

    private TroopsUnitState doneState => _belongsToUserPlayer ? TroopsUnitState.Locked : TroopsUnitState.UsedInTurn;

    public void SetBusy(bool busy) => ChangeState(busy ? TroopsUnitState.WaitingForMove : TroopsUnitState.Idle);

    public void SetMoved()
    {
        _turnMovesTotal++;
        ChangeState(movePoints > 0 ? TroopsUnitState.Idle : doneState);
    }

    public void SetLocked() => ChangeState(doneState);

    public void ApplyDamage(int amount)
    {
        os -= amount;
        if (!alive)
            OnDead?.Invoke(this);
    }

    public void WaitForTurnEnd()
    {
        if (state == TroopsUnitState.Locked)
            ChangeState(TroopsUnitState.UsedInTurn);
    }

    public void PrepareForNewTurn()
    {
        if (state == TroopsUnitState.Idle && _turnMovesTotal == 0)
            os = Math.Min(os + (_bonuses?.GetUnitRegeneration(type, Regeneration) ?? Regeneration), FullHealth);
        _turnMovesTotal = 0;
        ChangeState(TroopsUnitState.Idle);
    }

    public int GetParameterValue(TroopsParameters parameter, IBattleCombatInfo? combatInfo) =>
        _settings.GetParameterCurrentValue(parameter, id, combatInfo);

    public int GetParameterMaxValue(TroopsParameters parameter) => _settings.GetParameterMaxValue(parameter);

    public int GetSoftAttack(IBattleCombatInfo? combatInfo) => GetParameterValue(TroopsParameters.SoftAttack, combatInfo);

    public int GetHardAttack(IBattleCombatInfo? combatInfo) => GetParameterValue(TroopsParameters.HardAttack, combatInfo);

    public int GetGroundDefence(IBattleCombatInfo? combatInfo) => GetParameterValue(TroopsParameters.GroundDef, combatInfo);

    public int GetAirAttack(IBattleCombatInfo? combatInfo) => GetParameterValue(TroopsParameters.AirAttack, combatInfo);

    public int GetAirDefence(IBattleCombatInfo? combatInfo) => GetParameterValue(TroopsParameters.AirDef, combatInfo);

    public int GetTacticAttack(IBattleCombatInfo? combatInfo) => GetParameterValue(TroopsParameters.TacticAttack, combatInfo);

    public int GetNavyAttack(IBattleCombatInfo? combatInfo) => GetParameterValue(TroopsParameters.NavyAttack, combatInfo);

    public int GetNavyDefence(IBattleCombatInfo? combatInfo) => GetParameterValue(TroopsParameters.NavyDef, combatInfo);

    public byte[] GetInternalState() => SavedState.Write(writer =>
    {
        writer.Write(id);
        writer.Write(os);
        writer.Write(_belongsToUserPlayer);
        writer.Write((int)state);
        writer.Write(_turnMovesTotal);
    });

    private void ChangeState(TroopsUnitState newState)
    {
        state = newState;
        OnStateChanged?.Invoke(this);
    }
}
