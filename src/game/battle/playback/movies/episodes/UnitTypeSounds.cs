namespace MapRoom.Playback;

/// <summary>The sounds of battles in the landscape level.</summary>
internal static class UnitTypeSounds
{
    public static string GetAttackSound(TroopsUnitType unitType) => unitType switch
    {
        TroopsUnitType.Infantry => "2d_infantry_attack",
        TroopsUnitType.EliteInfantry => "2d_elite_infantry_attack",
        TroopsUnitType.Motorized => "2d_motorized_attack",
        TroopsUnitType.Tanks => "2d_tanks_attack",
        TroopsUnitType.FieldArtillery or TroopsUnitType.RocketArtillery => "2d_artillery_attack",
        TroopsUnitType.Bomber or TroopsUnitType.Fighter => "2d_aviation_attack",
        _ => "2d_navy_attack",
    };

    public static string GetDeathSound(TroopsUnitType unitType) => TroopsBranches.Of(unitType) switch
    {
        TroopsBranch.Air => "2d_aviation_destroy",
        TroopsBranch.Navy => "2d_navy_destroy",
        _ => "2d_division_destroy",
    };
}
