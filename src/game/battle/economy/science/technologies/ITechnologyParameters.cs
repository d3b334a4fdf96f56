namespace MapRoom.Economy;

public interface ITechnologyParameters
{
    TechnologyType technologyType { get; }

    /// <summary>A JSON object whose keys depend on the type.</summary>
    string parameters { get; }

    bool unlockedByDefault { get; }

    int countryId { get; }
}
