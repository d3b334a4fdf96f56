namespace MapRoom.Commands;

public static class TroopsUnitExtensions
{
    /// <summary>Artillery strikes from afar; it neither attacks nor retreats.</summary>
    public static bool IsArtillery(this IPlayerArmyTroopsUnit unit) => unit.type.IsArtillery();

    public static bool IsArtillery(this TroopsUnitType type) => type is TroopsUnitType.FieldArtillery or TroopsUnitType.RocketArtillery;

    /// <summary>Whether the unit could strike a province that is not in any fight yet.</summary>
    public static bool CanStrikeLand(this IPlayerArmyTroopsUnit unit) => unit.GetTacticAttack(null) > 0;

    public static void Kill(this IPlayerArmyTroopsUnit unit) => unit.ApplyDamage(unit.damageTillDeath);

    public static IReadOnlyList<(TroopsUnitType type, int level)> GetTypesWithLevels(this IReadOnlyList<IPlayerArmyTroopsUnit> units) =>
        [.. units.Select(unit => (unit.type, unit.level))];
}
