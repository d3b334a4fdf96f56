namespace MapRoom.World;

public static class TroopsBranches
{
    public static readonly TroopsBranch[] All = Enum.GetValues<TroopsBranch>();

    public static TroopsBranch Of(TroopsUnitType type) => type switch
    {
        <= TroopsUnitType.RocketArtillery => TroopsBranch.Land,
        TroopsUnitType.Bomber or TroopsUnitType.Fighter => TroopsBranch.Air,
        _ => TroopsBranch.Navy,
    };
}
