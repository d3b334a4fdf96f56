namespace MapRoom.World;

public enum ReinforcementsType
{
    LandTroops = 0,
    AirTroops = 1,
    NavyTroops = 2,
    LandingTroops = 3,
}
