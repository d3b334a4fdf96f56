namespace MapRoom.World;

public delegate void PlayerArmyTroopsUnitDeadDelegate(IPlayerArmyTroopsUnit unit);
public delegate void PlayerArmyTroopsUnitStateChangedDelegate(IPlayerArmyTroopsUnit unit);

/// <summary>One division, squadron or ship.</summary>
public interface IPlayerArmyTroopsUnit
{
    /// <summary>Raised by every damage that leaves the unit dead.</summary>
    event PlayerArmyTroopsUnitDeadDelegate OnDead;

    event PlayerArmyTroopsUnitStateChangedDelegate OnStateChanged;

    /// <summary>Unique within a battle and kept in saves.</summary>
    int id { get; }

    TroopsUnitType type { get; }

    TroopsBranch troopsBranch { get; }

    string nameLocalizationId { get; }

    string descriptionLocalizationId { get; }

    TroopsUnitState state { get; }

    /// <summary>Moves left in this turn.</summary>
    int movePoints { get; }

    /// <summary>Taken by a pending command, or free again.</summary>
    void SetBusy(bool busy);

    /// <summary>One move spent.</summary>
    void SetMoved();

    /// <summary>Done for this turn.</summary>
    void SetLocked();

    /// <summary>Lent to another player, or back home.</summary>
    void ChangeSide(bool belongsToUserPlayer);

    /// <summary>Health points: 85 when new, at most 100, dead at 50 and below.</summary>
    int os { get; }

    int damageTillDeath { get; }

    /// <summary>From 0 to 1, for health bars.</summary>
    float osFraction { get; }

    bool alive { get; }

    void ApplyDamage(int amount);

    void WaitForTurnEnd();

    void PrepareForNewTurn();

    IReadOnlyList<TroopsParameters> allParameters { get; }

    /// <summary>With the bonuses of the moment; the combat is none outside of one.</summary>
    int GetParameterValue(TroopsParameters parameter, IBattleCombatInfo? combatInfo);

    int GetParameterMaxValue(TroopsParameters parameter);

    int GetSoftAttack(IBattleCombatInfo? combatInfo);

    int GetHardAttack(IBattleCombatInfo? combatInfo);

    int GetGroundDefence(IBattleCombatInfo? combatInfo);

    int GetAirAttack(IBattleCombatInfo? combatInfo);

    int GetAirDefence(IBattleCombatInfo? combatInfo);

    int GetTacticAttack(IBattleCombatInfo? combatInfo);

    int GetNavyAttack(IBattleCombatInfo? combatInfo);

    int GetNavyDefence(IBattleCombatInfo? combatInfo);

    int range { get; }

    float strength { get; }

    int level { get; }

    /// <summary>What its killer learns.</summary>
    int experience { get; }

    byte[] GetInternalState();
}
