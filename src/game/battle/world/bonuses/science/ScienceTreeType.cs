namespace MapRoom.World;

public enum ScienceTreeType
{
    Infantry = 0,
    Enginery = 1,
    Aviation = 2,
    Fleet = 3,
    Artillery = 4,
    Science = 5,
    Economy = 6,
    Diplomacy = 7,
}
