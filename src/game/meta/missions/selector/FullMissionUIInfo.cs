/*
 * Carries the details of one mission as ready texts, with its country's name id and flag.
 */
namespace MapRoom.Meta;

internal sealed record FullMissionUIInfo(
    string countryNameId,
    Sprite? countryFlag,
    string victoryGoalDescription,
    string defeatGoalDescription,
    int reward,
    string unlocks,
    int unlockTasksTotal,
    string startCost) : IFullMissionUIInfo;
