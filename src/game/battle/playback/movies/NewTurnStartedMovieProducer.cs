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

        /// <summary>A skipped replay does not wait for the drum either.</summary>
        public override void Play(bool showAnimations, MapViewCameraZoomLevel cameraZoomLevel, MovieClipFinishedDelegate? finishedCallback)
        {
            _battle.SyncWithView();
            if (showAnimations)
            {
                soundsPlayer.PlaySound(Drum, () => finishedCallback?.Invoke());
                return;
            }
            soundsPlayer.PlaySound(Drum);
            finishedCallback?.Invoke();
        }
    }
}
