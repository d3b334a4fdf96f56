using MapRoom.Missions;
using MapRoom.Playback;

namespace MapRoom.Hud;

/// <summary>Keeps the HUD's numbers in step with the replay: each change is shown as it was when the replay comes to it.</summary>
public sealed class HudCounterMovieClipProducer(
    IBattle battle, IBattleHudInfoPanel battleHudInfoPanel, IEndGameTracker endGameTracker, ICinema cinema) : MovieClipProducer
{
    protected override IEnumerator DoCustomInitialization(IBattleWorldCreator battleWorldCreator)
    {
        battle.OnNewTurnStarted += UpdateBattleStateInfo;
        battle.userPlayer.OnResourcesAmountChanged += UpdateBattleStateInfo;
        battle.userPlayer.OnReadinessChanged += UpdateBattleStateInfo;
        endGameTracker.OnVictoryGoalCounterChanged += UpdateBattleStateInfo;
        endGameTracker.OnVictory += _ => UpdateBattleStateInfo();
        yield break;
    }

    private void UpdateBattleStateInfo()
    {
        var showNumbers = battleHudInfoPanel.TakeSnapshot();
        if (cinema.hasPendingClips || battle.currentPlayer != battle.userPlayer)
            RegisterClip(new HudCounterMovieClip(showNumbers));
        else
            showNumbers();
    }
}
