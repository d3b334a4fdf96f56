/*
 * Carries a country's id, name id, flag and lock state for display.
 */
namespace MapRoom.Meta;

internal sealed record CountryMissionUIInfo(int countryId, string countryNameId, Sprite? countryFlag, bool isLocked)
    : ICountryMissionUIInfo;
