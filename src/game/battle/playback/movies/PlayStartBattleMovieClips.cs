namespace MapRoom.Playback;

/// <summary>Plays what was queued while the battle loaded; the chain goes on when it has been seen.</summary>
public sealed class PlayStartBattleMovieClips(ICinema cinema) : AsyncGameRegimeStartAction<BattleRegimeStartActionsChain>
{
    private GameRegimeStartActionCompletedDelegate? _completedCallback;

    public override int priority => (int)BattleRegimeStartActionPriority.PlayStartMovieClips;

    public override void Perform(GameRegimeStartActionCompletedDelegate? completedCallback)
    {
        _completedCallback = completedCallback;
        cinema.OnMoviesFinished += Complete;
        cinema.Play(userActionsClips: false, withAnimations: true, AnimationSkip.NotAllowed);
    }

    private void Complete()
    {
        cinema.OnMoviesFinished -= Complete;
        var completedCallback = _completedCallback;
        _completedCallback = null;
        completedCallback?.Invoke();
    }
}
