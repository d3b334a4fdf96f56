namespace MapRoom.Missions;

public interface IVictoryRewardInfo
{
    int ipReward { get; }

    int expReward { get; }

    bool gameCanBeContinued { get; }
}
