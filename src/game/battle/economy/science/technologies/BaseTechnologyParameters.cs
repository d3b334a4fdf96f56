/*
 * Carries what the factory needs to create one technology for one country.
 */
namespace MapRoom.Economy;

public sealed record BaseTechnologyParameters(TechnologyType technologyType, string parameters, bool unlockedByDefault, int countryId)
    : ITechnologyParameters;
