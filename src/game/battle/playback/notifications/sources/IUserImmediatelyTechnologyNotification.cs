using MapRoom.Economy;

namespace MapRoom.Playback;

/// <summary>Told by the ability that unlocks a technology without research.</summary>
public interface IUserImmediatelyTechnologyNotification
{
    /// <summary>Only the user's own technologies become news.</summary>
    void TechnologyUnlocked(int ownerId, IScienceTechnologyInfo technologyInfo);
}
