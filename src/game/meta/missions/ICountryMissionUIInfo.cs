/*
 * Describes a country for display: id, optional flag, lock state.
 */
namespace MapRoom.Meta;

public interface ICountryMissionUIInfo
{
    int countryId { get; }
    Sprite? countryFlag { get; }
    bool isLocked { get; }
}
