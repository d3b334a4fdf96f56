namespace MapRoom.Missions;

/// <summary>The chief of staff, who hands out the special tasks.</summary>
public interface IUserLeaderPortrait
{
    Sprite? leaderAvatar { get; }

    Sprite? leaderLevelFrame { get; }

    Sprite? leaderLevelReward { get; }

    string leaderNameLocalizationId { get; }
}
