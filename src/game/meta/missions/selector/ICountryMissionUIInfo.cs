/*
 * Describes one country in the mission window's list of countries.
 */
namespace MapRoom.Meta;

public interface ICountryMissionUIInfo
{
    int countryId { get; }
    string countryNameId { get; }
    Sprite? countryFlag { get; }
    bool isLocked { get; }
}
