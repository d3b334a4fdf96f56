namespace MapRoom.Meta;

public interface IFullMissionUIInfo
{
    string countryNameId { get; }
    Sprite? countryFlag { get; }
    string victoryGoalDescription { get; }
    string defeatGoalDescription { get; }
    int reward { get; }

    /// <summary>The still locked missions that a victory opens, as one text.</summary>
    string unlocks { get; }
    int unlockTasksTotal { get; }
    string startCost { get; }
}
