namespace MapRoom.World;

public enum TroopsParameters
{
    SoftAttack = 0,
    HardAttack = 1,
    AirAttack = 2,
    TacticAttack = 3,
    NavyAttack = 4,
    GroundDef = 5,
    AirDef = 6,
    NavyDef = 7,
    Range = 8,
}
