/*
 * Gives the start actions of the menus their priorities; each number is an action's priority
 * property.
 */
namespace MapRoom.Meta;

public enum MetaRegimeStartActionPriority
{
    ShowMainMenu = 0,
    PreventDeviceSleep = 1,
    StartRegimeMusic = 2,
    AuthenticateSocialNetwork = 3,
    LevelUp = 4,
    CountryLevelUp = 5,
    RemoteSaves = 6,
    ProfilesConflict = 7,
}
