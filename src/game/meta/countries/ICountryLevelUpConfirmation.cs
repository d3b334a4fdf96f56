namespace MapRoom.Meta;

public delegate void CountryLevelUpCompletedDelegate();

/// <summary>Tells the player that a country has reached a new level, and what it unlocks.</summary>
public interface ICountryLevelUpConfirmation
{
    /// <summary>Calls back when the window was closed.</summary>
    void ApplyResults(int countryId, int newLevel, CountryLevelUpCompletedDelegate appliedCallback);
}
