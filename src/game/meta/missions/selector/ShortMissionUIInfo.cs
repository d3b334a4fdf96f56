/*
 * Holds the values that TaskButton.FillWith shows for one mission.
 */
namespace MapRoom.Meta;

internal sealed record ShortMissionUIInfo(string nameId, int reward, string difficulty, bool isUnlocked, bool completed)
    : IShortMissionUIInfo;
