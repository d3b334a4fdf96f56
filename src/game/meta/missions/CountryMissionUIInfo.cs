/*
 * Carries a country's id, optional flag and lock state for display.
 */
namespace MapRoom.Meta;

internal sealed record CountryMissionUIInfo(int countryId, Sprite? countryFlag, bool isLocked) : ICountryMissionUIInfo;
