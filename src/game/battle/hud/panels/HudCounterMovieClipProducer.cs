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
    private int _lastAnnouncedTurn;

    public HudCounterMovieClipProducer(IBattle battle, IBattleHudInfoPanel battleHudInfoPanel, IEndGameTracker endGameTracker,
        IActiveSpecialTaskController specialTasks, ICinema cinema)
    {
        _battle = battle;
        _battleHudInfoPanel = battleHudInfoPanel;
        _endGameTracker = endGameTracker;
        _cinema = cinema;
        battle.OnNewTurnStarted += UpdateBattleStateInfo;
        battle.userPlayer.OnResourcesAmountChanged += () => UpdateInTurn(battleHudInfoPanel.UpdateUserResourcesAmount);
        battle.userPlayer.OnReadinessChanged += UpdateUserReadinessAmount;
        endGameTracker.OnVictoryGoalCounterChanged += () => UpdateInTurn(battleHudInfoPanel.UpdateVictoryGoalCounter);
        specialTasks.OnTaskCompleted += (_, _) => AnnounceTurnBeforeMessage();
        specialTasks.OnTaskActivated += (_, _, _) => AnnounceTurnBeforeMessage();
    }

    /// <summary>A restored battle goes on in a turn that the panel shows already.</summary>
    protected override IEnumerator DoCustomInitialization(IBattleWorldCreator battleWorldCreator)
    {
        _lastAnnouncedTurn = _battle.turnNumber;
        yield break;
    }

    private void UpdateBattleStateInfo()
    {
        _endGameTracker.UpdateVictoryCounter();
        AnnounceTurn();
    }

    /// <summary>The actions at the start of a turn queue their messages first, which would open beside the date of the last turn.</summary>
    private void AnnounceTurnBeforeMessage()
    {
        if (_battle.turnNumber != _lastAnnouncedTurn)
            AnnounceTurn();
    }

    private void AnnounceTurn()
    {
        _lastAnnouncedTurn = _battle.turnNumber;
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
