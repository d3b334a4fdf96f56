namespace MapRoom.BattleView;

/// <summary>How the figures of one unit type behave.</summary>
public sealed record TroopsUnitViewSettings(
    bool hasAttackAnimation,
    bool hasDeathAnimation,
    bool hasIdleAttackAnimation,
    bool showExplosionEffect,
    bool playMovingSoundManually);
