namespace MapRoom.World;

/// <summary>The flag pictures of a country.</summary>
public enum CountryFlag
{
    Ordinary = 0,
    Big = 1,
    Corner = 2,
}
