namespace MapRoom.Missions;

public interface IVictoryRewardInfo
{
    int ipReward { get; }

    int expReward { get; }

    bool gameCanBeContinued { get; }

    /// <summary>Why it cannot.</summary>
    string? closedReason { get; }
}
