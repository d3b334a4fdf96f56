using MapRoom.Missions;
using MapRoom.Playback;

namespace MapRoom.Hud;

/// <summary>Keeps the HUD's numbers in sync with the playback.</summary>
public sealed class HudCounterMovieClipProducer : MovieClipProducer
{
    private readonly IBattle _battle;
    private readonly IBattleHudInfoPanel _battleHudInfoPanel;
    private readonly IEndGameTracker _endGameTracker;
    private readonly ICinema _cinema;

    public HudCounterMovieClipProducer(
        IBattle battle, IBattleHudInfoPanel battleHudInfoPanel, IEndGameTracker endGameTracker, ICinema cinema)
    {
        _battle = battle;
        _battleHudInfoPanel = battleHudInfoPanel;
        _endGameTracker = endGameTracker;
        _cinema = cinema;
        battle.OnNewTurnStarted += UpdateBattleStateInfo;
        battle.userPlayer.OnResourcesAmountChanged += () => UpdateInTurn(battleHudInfoPanel.UpdateUserResourcesAmount);
        battle.userPlayer.OnReadinessChanged += UpdateUserReadinessAmount;
        endGameTracker.OnVictoryGoalCounterChanged += () => UpdateInTurn(battleHudInfoPanel.UpdateVictoryGoalCounter);
    }

    private void UpdateBattleStateInfo()
    {
        _endGameTracker.UpdateVictoryCounter();
        RegisterClip(new HudCounterMovieClip(_battleHudInfoPanel.UpdateBattleHud));
    }

    /// <summary>What happens in others' turns is shown with the next turn.</summary>
    private void UpdateUserReadinessAmount()
    {
        if (_battle.currentPlayer == _battle.userPlayer)
            _battleHudInfoPanel.UpdateUserReadiness();
    }

    private void UpdateInTurn(HudCounterMovieClipFinished update)
    {
        if (_cinema.hasPendingClips)
            RegisterClip(new HudCounterMovieClip(update));
        else
            update();
    }
}
