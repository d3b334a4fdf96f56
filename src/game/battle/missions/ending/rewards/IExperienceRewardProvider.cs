namespace MapRoom.Missions;

/// <summary>What the player's battle has been worth so far.</summary>
public interface IExperienceRewardProvider
{
    int completedSpecialTasks { get; }

    int experienceForSpecialTasks { get; }

    int totalExperienceEarned { get; }

    /// <summary>One entry for every kind of unit.</summary>
    IReadOnlyDictionary<TroopsUnitType, IKilledUnitsRewardInfo> GetKilledUnitsRewardInfo();

    /// <summary>Call it before the reward is booked: the others may fight on, and the player is told what he has got.</summary>
    void Close();
}
