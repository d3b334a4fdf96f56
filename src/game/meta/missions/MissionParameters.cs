/*
 * Configures one mission, with goals still unparsed, and lists the indexes of the missions it
 * opens.
 */
using MapRoom.Missions;

namespace MapRoom.Meta;

public sealed record MissionParameters(
    int index,
    string nameId,
    FullTaskParameters victoryTaskParameters,
    FullTaskParameters defeatTaskParameters,
    int price,
    int reward,
    string difficulty,
    bool unlockedByDefault,
    int[] unlockableTasksIndexes);
