namespace MapRoom.Missions;

public interface IVictoryRewardSaver
{
    int ipReward { get; }

    int expReward { get; }

    /// <summary>Writes the won mission and its rewards into the profile.</summary>
    void SaveReward();
}
