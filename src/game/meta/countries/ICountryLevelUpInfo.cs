namespace MapRoom.Meta;

public interface ICountryLevelUpInfo
{
    Sprite? countryFlag { get; }

    string countryName { get; }

    int level { get; }

    /// <summary>Empty when the level unlocks nothing.</summary>
    string abilityDescription { get; }
}
