namespace MapRoom.Economy;

/// <summary>The science of one country.</summary>
public interface ICountryScience
{
    int currentCompletedResearchesCount { get; }
}
