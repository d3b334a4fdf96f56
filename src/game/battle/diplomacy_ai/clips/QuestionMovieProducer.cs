using MapRoom.Playback;

namespace MapRoom.DiplomacyAi;

/// <summary>Looks for a waiting question at every new turn, and once when the battle has loaded.</summary>
public abstract class QuestionMovieProducer : MovieClipProducer
{
    protected QuestionMovieProducer(IBattle battle) => battle.OnNewTurnStarted += RegisterWaitingClip;

    /// <summary>Null when nothing waits.</summary>
    protected abstract IMovieClip? CreateClip();

    protected override IEnumerator DoCustomInitialization(IBattleWorldCreator battleWorldCreator)
    {
        RegisterWaitingClip();
        yield break;
    }

    private void RegisterWaitingClip()
    {
        if (CreateClip() is { } clip)
            RegisterClip(clip);
    }
}
