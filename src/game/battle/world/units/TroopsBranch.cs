namespace MapRoom.World;

public enum TroopsBranch
{
    Land = 0,
    Air = 1,
    Navy = 2,
}
