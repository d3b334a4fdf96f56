namespace MapRoom.Playback;

/// <summary>Ends every replay at home: the map shows the troops as the new turn finds them, ready to move again.</summary>
public sealed class NewTurnStartedMovieProducer : MovieClipProducer
{
    public NewTurnStartedMovieProducer(IBattle battle) =>
        battle.OnNewTurnStarted += () => RegisterClip(new NewTurnStartedMovieClip(battle));

    private sealed class NewTurnStartedMovieClip(IBattle battle) : CenterCameraAtUserCountryMovieClip(battle)
    {
        private readonly IBattle _battle = battle;

        public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
        {
            _battle.SyncWithView();
            finishedCallback?.Invoke();
        }
    }
}
