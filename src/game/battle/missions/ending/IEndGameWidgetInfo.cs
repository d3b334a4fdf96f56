namespace MapRoom.Missions;

public interface IEndGameWidgetInfo
{
    bool isVictory { get; }
    string countryLocId { get; }
    Sprite flag { get; }
    string missionLocId { get; }
    int turnsCount { get; }
    int ipReward { get; }
    int completedSpesialTasksCount { get; }
    int completedSpesialTasksXP { get; }
    IReadOnlyDictionary<TroopsUnitType, IKilledUnitsRewardInfo> killedUnitsInfos { get; }
    int totalXP { get; }
}
