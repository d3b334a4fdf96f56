namespace MapRoom.World;

/// <summary>
/// What a scenario says of one province: its owner, its kinds, its income and the troops that stand there at the start. Files leave out
/// what is not there.
/// </summary>
public sealed record ProvincePropertiesSettings(
    int provinceId,
    int initialCountryId,
    bool special = false,
    bool capital = false,
    bool key = false,
    bool port = false,
    bool dock = false,
    bool strategical = false,
    bool armed = false,
    int income = 0,
    int infantryTotal = 0,
    int eliteTotal = 0,
    int motorizedTotal = 0,
    int tanksTotal = 0,
    int fieldArtilleryTotal = 0,
    int rocketArtilleryTotal = 0,
    int fightersTotal = 0,
    int bombersTotal = 0,
    int submarinesTotal = 0,
    int destroyersTotal = 0,
    int cruisersTotal = 0,
    int battleshipsTotal = 0)
{
    public int GetUnitsTotal(TroopsUnitType unitType) => unitType switch
    {
        TroopsUnitType.Infantry => infantryTotal,
        TroopsUnitType.EliteInfantry => eliteTotal,
        TroopsUnitType.Motorized => motorizedTotal,
        TroopsUnitType.Tanks => tanksTotal,
        TroopsUnitType.FieldArtillery => fieldArtilleryTotal,
        TroopsUnitType.RocketArtillery => rocketArtilleryTotal,
        TroopsUnitType.Bomber => bombersTotal,
        TroopsUnitType.Fighter => fightersTotal,
        TroopsUnitType.Submarine => submarinesTotal,
        TroopsUnitType.Destroyer => destroyersTotal,
        TroopsUnitType.Cruiser => cruisersTotal,
        TroopsUnitType.Battleship => battleshipsTotal,
        _ => 0,
    };
}
