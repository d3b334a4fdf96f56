/*
 * Holds the changes to the trees of one country.
 */
namespace MapRoom.Economy;

public sealed record CountryScienceCustomization(int countryId, ScienceTreeCustomization[] treesCustomization);
