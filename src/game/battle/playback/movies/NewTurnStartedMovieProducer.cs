namespace MapRoom.Playback;

/// <summary>Ends every replay at home: the map shows the troops as the new turn finds them, ready to move again.</summary>
public sealed class NewTurnStartedMovieProducer : MovieClipProducer
{
    public NewTurnStartedMovieProducer(IBattle battle, ISoundsPlayer soundsPlayer) =>
        battle.OnNewTurnStarted += () => RegisterClip(new NewTurnStartedMovieClip(battle, soundsPlayer));

    private sealed class NewTurnStartedMovieClip(IBattle battle, ISoundsPlayer soundsPlayer) : CenterCameraAtUserCountryMovieClip(battle)
    {
        private const string Drum = "new_turn_start";

        private readonly IBattle _battle = battle;
        private MovieClipFinishedDelegate? _finishedCallback;

        /// <summary>In a quiet turn this clip is the whole replay, and the player's only chance to skip it.</summary>
        public override bool allowSkip => true;

        /// <summary>The skip panel covers the screen already, and the lock would take its clicks.</summary>
        public override bool lockUserInput => false;

        /// <summary>A skipped replay does not wait for the drum either.</summary>
        public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
        {
            _battle.SyncWithView();
            if (showAnimations)
            {
                _finishedCallback = finishedCallback;
                soundsPlayer.PlaySound(Drum, Finish);
                return;
            }
            soundsPlayer.PlaySound(Drum);
            finishedCallback?.Invoke();
        }

        public override void SkipAnimations() => Finish();

        private void Finish()
        {
            var finishedCallback = _finishedCallback;
            _finishedCallback = null;
            finishedCallback?.Invoke();
        }
    }
}
