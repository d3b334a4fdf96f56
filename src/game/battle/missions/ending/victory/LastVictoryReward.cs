namespace MapRoom.Missions;

/// <summary>
/// A war without diplomacy, like the tutorial's, cannot go on after its victory, and may never be stored. So it is paid as soon as it
/// is won: the player may close the game before he has seen the victory. The frame's end is awaited, as the attack that won is still
/// being counted.
/// </summary>
public sealed class LastVictoryReward(IEndGameTracker endGameTracker, IBattleConfig battleConfig, IVictoryModel victoryModel)
    : BaseObject, ILateUpdatable
{
    public void LateUpdate(float seconds)
    {
        if (endGameTracker.userWonBattle && !battleConfig.isDiplomacyActive)
            victoryModel.TakeReward();
    }
}
