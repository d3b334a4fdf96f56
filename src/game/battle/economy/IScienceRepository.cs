namespace MapRoom.Economy;

/// <summary>The research of all countries that have a player; the guerrillas have none.</summary>
public interface IScienceRepository
{
    ICountryScience GetScienceFor(int countryId);

    /// <summary>One turn of research for everybody, the user first.</summary>
    void IncreaseScienceProgress();
}
