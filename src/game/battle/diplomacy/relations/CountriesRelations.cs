namespace MapRoom.Diplomacy;

/// <summary>What one country is to another. The numbers are stored in saved battles.</summary>
public enum CountriesRelations
{
    None = 0,
    Ally = 1,
    Enemy = 2,
    Truce = 3,
    Neutral = 4,
    WaitingNeutral = 5,
}
