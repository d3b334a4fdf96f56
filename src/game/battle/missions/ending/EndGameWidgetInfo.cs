namespace MapRoom.Missions;

public sealed record EndGameWidgetInfo(
    bool isVictory, string countryLocId, Sprite flag, string missionLocId, int turnsCount, int ipReward, int completedSpesialTasksCount,
    int completedSpesialTasksXP, IReadOnlyDictionary<TroopsUnitType, IKilledUnitsRewardInfo> killedUnitsInfos,
    int totalXP) : IEndGameWidgetInfo;
