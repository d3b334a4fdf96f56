namespace MapRoom.Missions;

public interface IVictoryRewardInfo
{
    int ipReward { get; }

    int expReward { get; }

    bool gameCanBeContinued { get; }

    /// <summary>The term that says why it cannot.</summary>
    string? closedReasonId { get; }
}
