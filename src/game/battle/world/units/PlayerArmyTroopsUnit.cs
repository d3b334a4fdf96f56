using System.Buffers.Binary;

namespace MapRoom.World;

internal sealed class PlayerArmyTroopsUnit : BaseObject, IPlayerArmyTroopsUnit
{
    public const int StartHealth = 85;

    private const int DeadlyHealth = 50;
    private const int FullHealth = 100;
    private const int Regeneration = 10;
    private const int BytesBeforeCountry = 17;

    private readonly int _countryId;
    private readonly ICountryUnitData _settings;
    private readonly IUnitsBonusesProvider? _bonuses;
    private bool _belongsToUserPlayer;
    private int _turnMovesTotal;

    public PlayerArmyTroopsUnit(
        int id, int countryId, ICountryUnitData settings, IUnitsBonusesProvider? bonuses, bool belongsToUserPlayer)
    {
        _countryId = countryId;
        _settings = settings;
        _bonuses = bonuses;
        _belongsToUserPlayer = belongsToUserPlayer;
        this.id = id;
        troopsBranch = TroopsBranches.Of(settings.unitType);
        os = StartHealth;
    }

    public PlayerArmyTroopsUnit(int countryId, ICountryUnitData settings, IUnitsBonusesProvider? bonuses, BinaryReader state)
    {
        _countryId = countryId;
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

    /// <summary>
    /// A lent unit keeps the level and the bonuses of the country that raised it. Older battles don't store that country.
    /// </summary>
    public static int? ReadCountryId(byte[] state) =>
        state.Length > BytesBeforeCountry ? BinaryPrimitives.ReadInt32LittleEndian(state.AsSpan(BytesBeforeCountry)) : null;

    public void SetBusy(bool busy) => ChangeState(busy ? TroopsUnitState.WaitingForMove : TroopsUnitState.Idle);

    public void SetMoved()
    {
        _turnMovesTotal++;
        ChangeState(movePoints > 0 ? TroopsUnitState.Idle : doneState);
    }

    public void SetLocked() => ChangeState(doneState);

    public void ChangeSide(bool belongsToUserPlayer)
    {
        var isDone = state == doneState;
        _belongsToUserPlayer = belongsToUserPlayer;
        if (isDone)
            ChangeState(doneState);
    }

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
        writer.Write(_countryId);
    });

    private void ChangeState(TroopsUnitState newState)
    {
        state = newState;
        OnStateChanged?.Invoke(this);
    }
}
