namespace MapRoom.World;

public static class TroopsBranches
{
    public static readonly TroopsBranch[] All = Enum.GetValues<TroopsBranch>();

    public static TroopsBranch Of(TroopsUnitType type) => type switch
    {
        TroopsUnitType.Infantry or TroopsUnitType.EliteInfantry or TroopsUnitType.Motorized or TroopsUnitType.Tanks
            or TroopsUnitType.FieldArtillery or TroopsUnitType.RocketArtillery => TroopsBranch.Land,
        TroopsUnitType.Bomber or TroopsUnitType.Fighter => TroopsBranch.Air,
        TroopsUnitType.Submarine or TroopsUnitType.Destroyer or TroopsUnitType.Cruiser or TroopsUnitType.Battleship => TroopsBranch.Navy,
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, "It has no branch yet: add it to one in TroopsBranches"),
    };
}
