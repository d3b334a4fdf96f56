namespace MapRoom.Commands;

/// <summary>Who meets in one fight.</summary>
/// <param name="info">What bonuses ask about the fight.</param>
/// <param name="attack">The first line of the aggressor.</param>
/// <param name="support">Those who back it from their own provinces.</param>
/// <param name="defenders">Grows when a beaten province takes others down with it.</param>
/// <param name="attackDamageMod">The share by which damage to the aggressor is greater.</param>
/// <param name="defendersDamageMod">The share by which damage to the defenders is greater.</param>
public sealed record CombatSides(
    BattleCombatInfo info,
    IReadOnlyList<IPlayerArmyTroopsUnit> attack,
    IReadOnlyList<IPlayerArmyTroopsUnit> support,
    List<IPlayerArmyTroopsUnit> defenders,
    float attackDamageMod,
    float defendersDamageMod);
