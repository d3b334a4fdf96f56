using MapRoom.Hud;

namespace MapRoom.Playback;

/// <summary>
/// Plays the queued clips in order. Only one run is active at a time: a call during a run changes its settings from the next clip on,
/// and its callback fires when the run ends.
/// </summary>
public sealed class PendingMovieClipsSequence : BaseObject, IPendingMovieClipsSequence, IUserInputLockEntity, IDisposable
{
    /// <summary>Shorter delays are ignored.</summary>
    private const float ShortestDelay = 0.01f;

    private readonly ICinemaCamera _cinemaCamera;
    private readonly ISkipMoviesClipPanel _skipPanel;
    private readonly IAsyncProcessor _asyncProcessor;
    private readonly IGuiEngine _guiEngine;
    private readonly Stage _stage;
    private readonly Queue<PendingMovieClip> _pendingClips = new();
    private readonly List<CommandsMoviesFinishedDelegate> _finishedCallbacks = [];

    private PlaybackSettings _settings;
    private PlaybackSettings? _nextSettings;
    private MapViewCameraZoomLevel _cameraZoomLevel;
    private Routine? _waiting;
    private IMovieClip? _dueMovieClip, _currentMovieClip; // the second is the first while it plays
    private float _clipStartTime;
    private bool _showAnimations;
    private bool _animationsSkipped;
    private bool _isRunning;
    private bool _isTakingClips;
    private bool _isNextClipDue;

    public PendingMovieClipsSequence(
        ICinemaCamera cinemaCamera, ISkipMoviesClipPanel skipPanel, IAsyncProcessor asyncProcessor, IGuiEngine guiEngine, Stage stage)
    {
        (_cinemaCamera, _skipPanel, _asyncProcessor) = (cinemaCamera, skipPanel, asyncProcessor);
        (_guiEngine, _stage) = (guiEngine, stage);
        skipPanel.OnClicked += SkipAnimations;
    }

    public event RequireUserInputLockDelegate? OnUserInputLockRequired;
    public event UnlockUserInputDelegate? OnUserInputMayBeUnlocked;

    public bool hasPendingClips => _isRunning ? _pendingClips.Count > 0 : _pendingClips.Any(clip => !clip.movie.waitsForNextPlayback);

    public void AddMovieClip(PendingMovieClip clip) => _pendingClips.Enqueue(clip);

    public void ShowAnimations(
        bool userActionsClips, bool withAnimations, AnimationSkip skipAnimationWay, CommandsMoviesFinishedDelegate? finishedCallback)
    {
        _nextSettings = new PlaybackSettings(userActionsClips, withAnimations, skipAnimationWay);
        if (finishedCallback != null)
            _finishedCallbacks.Add(finishedCallback);
        if (_isRunning)
            return;
        _isRunning = true;
        _waiting = _asyncProcessor.StartRoutine(StartRun());
        TakeSettings();
    }

    public void SkipAnimations()
    {
        if (_settings.skipWay == AnimationSkip.NotAllowed)
            return;
        if (_settings.skipWay == AnimationSkip.AllAtOnce)
        {
            _animationsSkipped = true;
            HidePanel();
        }
        _showAnimations = false;
        if (_cinemaCamera.isMoving)
            _cinemaCamera.CancelMove();
        else if (_clipStartTime > _stage.Time)
            _clipStartTime = 0;
        else if (_currentMovieClip is { } clip)
            Try(clip, clip.SkipAnimations);
    }

    public void Dispose()
    {
        _isRunning = false;
        _waiting?.Stop();
        _skipPanel.OnClicked -= SkipAnimations;
    }

    /// <summary>Delays the first clip so that other listeners of the same event can queue theirs.</summary>
    private IEnumerator StartRun()
    {
        yield return EndOfFrame.Instance;
        _cinemaCamera.AdjustZoomLevel(level =>
        {
            _cameraZoomLevel = level;
            ShowPendingClips();
        });
    }

    /// <summary>Synchronous clips are played in a loop, not recursively from each other's callbacks, to keep the stack shallow.</summary>
    private void ShowPendingClips()
    {
        _isNextClipDue = true;
        if (_isTakingClips)
            return;
        _isTakingClips = true;
        while (_isNextClipDue && _isRunning)
        {
            _isNextClipDue = false;
            if (_pendingClips.TryDequeue(out var clip))
                Try(clip.movie, () => Show(clip));
            else
                FinishRun();
        }
        _isTakingClips = false;
    }

    /// <summary>Every step of a clip goes through here: one that throws is the clip's end, and the replay goes on.</summary>
    private void Try(IMovieClip clip, Action step)
    {
        if (!Failsafe.Run($"clip {clip.GetType().Name}", step))
            FinishClip(clip);
    }

    private void Show(PendingMovieClip clip)
    {
        _dueMovieClip = clip.movie;
        TakeSettings();
        _showAnimations |= _settings.skipWay == AnimationSkip.OneByOne;
        var isAsynchronous = clip.movie.IsAsynchronous(_showAnimations && clip.showAnimations);
        if (isAsynchronous || clip.movie.requireUserInput)
            WaitFor(clip, isAsynchronous);
        else
            PlayAtOnce(clip);
    }

    private void TakeSettings()
    {
        if (_nextSettings is not { } settings)
            return;
        _nextSettings = null;
        _settings = settings;
        _showAnimations = settings.withAnimations;
        _animationsSkipped = false;
        _skipPanel.Show(settings.skipWay != AnimationSkip.NotAllowed, settings.userActionsClips);
    }

    private void PlayAtOnce(PendingMovieClip clip)
    {
        _isNextClipDue = true;
        Start(clip, finishedCallback: null);
    }

    private void WaitFor(PendingMovieClip clip, bool isAsynchronous)
    {
        if (clip.movie.lockUserInput)
            LockUserInput();
        OfferSkip(clip.movie);
        if (isAsynchronous)
            GoTo(clip);
        else
            PlayInTurn(clip, delay: 0);
    }

    /// <summary>After a skip the player wants to play on, so the camera jumps instead of flying.</summary>
    private void GoTo(PendingMovieClip clip)
    {
        if (_animationsSkipped)
            Arrive(clip);
        else
            _cinemaCamera.CenterCameraAt(clip.movie.eventProvinces, () => Try(clip.movie, () => Arrive(clip)));
    }

    private void OfferSkip(IMovieClip clip)
    {
        if (_animationsSkipped || _settings.skipWay == AnimationSkip.NotAllowed)
            return;
        if (!clip.allowSkip)
            HidePanel();
        else if (!_skipPanel.visible)
            _skipPanel.Show(allowSkipAnimations: true, _settings.userActionsClips);
    }

    private void Arrive(PendingMovieClip clip)
    {
        if (!_isRunning)
            return;
        if (_animationsSkipped)
            _cinemaCamera.JumpTo(clip.movie.eventProvinces); // the skip may have stopped the flight halfway
        PlayInTurn(clip, _showAnimations ? clip.movie.delayBeforePlayInSeconds : 0);
    }

    private void PlayInTurn(PendingMovieClip clip, float delay)
    {
        if (delay > ShortestDelay || IsHeldBack(clip.movie))
            _waiting = _asyncProcessor.StartRoutine(PlayLater(clip, delay));
        else
            Play(clip);
    }

    /// <summary>Its window would cover the pause menu or a question, and could then not work with what lies below them.</summary>
    private bool IsHeldBack(IMovieClip clip) => clip.requireUserInput && _guiEngine.holdsReplay;

    private IEnumerator PlayLater(PendingMovieClip clip, float delay)
    {
        do
        {
            while (IsHeldBack(clip.movie))
                yield return EndOfFrame.Instance;
            yield return Pause(clip.movie, delay);
        }
        while (IsHeldBack(clip.movie));
        Try(clip.movie, () => Play(clip));
    }

    /// <summary>What the player opened just before a clip's window would stay below it, and a lost battle ends with that window.</summary>
    private IEnumerator Pause(IMovieClip clip, float delay)
    {
        var locksOnlyThePause = clip is { requireUserInput: true, lockUserInput: false };
        if (locksOnlyThePause)
            LockUserInput();
        _clipStartTime = _stage.Time + delay;
        while (_clipStartTime > _stage.Time)
            yield return EndOfFrame.Instance;
        if (locksOnlyThePause)
            UnlockUserInput();
    }

    private void Play(PendingMovieClip clip)
    {
        _currentMovieClip = clip.movie;
        Start(clip, () => FinishClip(clip.movie));
    }

    private void Start(PendingMovieClip clip, MovieClipFinishedDelegate? finishedCallback) =>
        clip.movie.Play(_showAnimations && clip.showAnimations, _cameraZoomLevel, finishedCallback);

    private void FinishClip(IMovieClip clip)
    {
        if (_dueMovieClip != clip)
            return;
        _dueMovieClip = _currentMovieClip = null;
        if (clip.lockUserInput)
            UnlockUserInput();
        ShowPendingClips();
    }

    private void FinishRun()
    {
        _isRunning = false;
        Failsafe.Run("the end of a replay", _skipPanel.Hide); // hidden already or not, it keeps hasty clicks from the map
        var finishedCallbacks = _finishedCallbacks.ToArray();
        _finishedCallbacks.Clear();
        foreach (var finished in finishedCallbacks)
            Failsafe.Run("the end of a replay", finished.Invoke);
    }

    private void LockUserInput() => Failsafe.Raise(OnUserInputLockRequired, static listener => listener());

    private void UnlockUserInput() => Failsafe.Raise(OnUserInputMayBeUnlocked, static listener => listener());

    private void HidePanel()
    {
        if (_skipPanel.visible)
            _skipPanel.Hide();
    }
}
