using MapRoom.Playback;

namespace MapRoom.DiplomacyAi;

public sealed class AIDivisionRequestMovieProducer(
    IBattle battle, IAIDivisionsRequestAction request, IAIDivisionsRequestController controller)
    : QuestionMovieProducer(battle)
{
    protected override IMovieClip? CreateClip() => AIRequestMovieClip.Of(request, controller);
}
