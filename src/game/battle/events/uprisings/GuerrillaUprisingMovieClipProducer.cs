using MapRoom.Playback;

namespace MapRoom.Events;

/// <summary>It must be created after the turn-start actions and the restore: they bring the uprisings.</summary>
public sealed class GuerrillaUprisingMovieClipProducer : MovieClipProducer
{
    private readonly IGuerrillaUpsiringCommandApplicator _guerrillaCommandApplicator;
    private readonly IReadOnlyList<IBattleCommandMovieEpisode> _episodes;

    public GuerrillaUprisingMovieClipProducer(
        IGuerrillaUpsiringCommandApplicator guerrillaCommandApplicator, IBattle battle, IReadOnlyList<IBattleCommandMovieEpisode> episodes)
    {
        (_guerrillaCommandApplicator, _episodes) = (guerrillaCommandApplicator, episodes);
        battle.OnNewTurnStarted += TryShowPendingGuerrillaCommands;
    }

    /// <summary>Leaving the battle must not put an uprising off for a turn.</summary>
    protected override IEnumerator DoCustomInitialization(IBattleWorldCreator battleWorldCreator)
    {
        if (_guerrillaCommandApplicator.pendingProvinces.Count > 0)
            TryShowPendingGuerrillaCommands();
        yield break;
    }

    /// <summary>Also while nothing is pending: a choice earlier in the same playback may still start an uprising.</summary>
    private void TryShowPendingGuerrillaCommands() => RegisterClip(new GuerrillaUprisingMovieClip(_guerrillaCommandApplicator, _episodes));
}
