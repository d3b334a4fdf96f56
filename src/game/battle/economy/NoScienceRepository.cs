namespace MapRoom.Economy;

/// <summary>Nobody has researched anything.</summary>
public sealed class NoScienceRepository : BaseObject, IScienceRepository, ICountryScience
{
    public int currentCompletedResearchesCount => 0;

    public ICountryScience GetScienceFor(int countryId) => this;
}
