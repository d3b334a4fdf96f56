namespace MapRoom.World;

public enum TroopsUnitType
{
    Infantry = 0,
    EliteInfantry = 1,
    Motorized = 2,
    Tanks = 3,
    FieldArtillery = 4,
    RocketArtillery = 5,
    Bomber = 6,
    Fighter = 7,
    Submarine = 8,
    Destroyer = 9,
    Cruiser = 10,
    Battleship = 11,
}
