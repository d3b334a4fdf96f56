using MapRoom.Commands;
using MapRoom.Missions;
using MapRoom.Playback;

namespace MapRoom.Hud;

/// <summary>Keeps the HUD's numbers in sync with the playback.</summary>
public sealed class HudCounterMovieClipProducer : MovieClipProducer
{
    private readonly IBattle _battle;
    private readonly IBattleHudInfoPanel _battleHudInfoPanel;
    private readonly IEndGameTracker _endGameTracker;
    private readonly IBattleCommandsQueue _commandsQueue;
    private readonly ICinema _cinema;
    private int _lastAnnouncedTurn;

    public HudCounterMovieClipProducer(IBattle battle, IBattleHudInfoPanel battleHudInfoPanel, IEndGameTracker endGameTracker,
        IActiveSpecialTaskController specialTasks, IBattleCommandsQueue commandsQueue, ICinema cinema)
    {
        _battle = battle;
        _battleHudInfoPanel = battleHudInfoPanel;
        _endGameTracker = endGameTracker;
        _commandsQueue = commandsQueue;
        _cinema = cinema;
        battle.OnNewTurnStarted += UpdateBattleStateInfo;
        battle.userPlayer.OnResourcesAmountChanged += () => UpdateInTurn(battleHudInfoPanel.UpdateUserResourcesAmount);
        battle.userPlayer.OnReadinessChanged += () => UpdateInTurn(battleHudInfoPanel.UpdateUserReadiness);
        endGameTracker.OnVictoryGoalCounterChanged += () => UpdateInTurn(battleHudInfoPanel.UpdateVictoryGoalCounter);
        endGameTracker.OnDefeat += () => Update(battleHudInfoPanel.UpdateUserReadiness); // no next turn will show what has decided it
        endGameTracker.OnVictory += _ => UpdateInTurn(battleHudInfoPanel.UpdateVictoryGoalCounter);
        specialTasks.OnTaskCompleted += (_, _) => AnnounceTurnBeforeMessage();
        specialTasks.OnTaskActivated += (_, _, _) => AnnounceTurnBeforeMessage();
    }

    private bool isUserTurn => _battle.currentPlayer == _battle.userPlayer;

    protected override IEnumerator DoCustomInitialization(IBattleWorldCreator battleWorldCreator)
    {
        _lastAnnouncedTurn = _battle.turnNumber; // a restored battle goes on in a turn that the panel shows already
        _commandsQueue.OnCommandPerformed += _ => FollowOthersMove(); // after the goals, which count the fallen units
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
    private void UpdateInTurn(HudCounterMovieClipFinished update)
    {
        if (isUserTurn)
            Update(update);
    }

    private void Update(HudCounterMovieClipFinished update)
    {
        if (_cinema.hasPendingClips)
            RegisterClip(new HudCounterMovieClip(update));
        else
            update();
    }

    /// <summary>The clip keeps the number of now: by the time it plays, the others have moved on.</summary>
    private void FollowOthersMove()
    {
        if (isUserTurn || _endGameTracker.userWonBattle || _endGameTracker.userFailedBattle || _endGameTracker.lostGoalReasonId != null)
            return;
        _endGameTracker.UpdateVictoryCounter();
        var (type, value) = (_endGameTracker.victoryGoalCounterType, _endGameTracker.victoryGoalCounterValue);
        RegisterClip(new HudCounterMovieClip(() => _battleHudInfoPanel.ShowVictoryGoalCounter(type, value)));
    }
}
