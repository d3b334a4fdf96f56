namespace MapRoom.Economy;

/// <summary>What an exact income bonus is multiplied by.</summary>
public enum ExactResourcesBonusModifier
{
    None = 0,
    CountriesInWar = 1,
}
