using MapRoom.Playback;

namespace MapRoom.DiplomacyAi;

public sealed class AIResourcesRequestMovieProducer(
    IBattle battle, IAIResourcesRequestAction request, IAIResourcesRequestController controller)
    : QuestionMovieProducer(battle)
{
    protected override IMovieClip? CreateClip() => AIRequestMovieClip.Of(request, controller);
}
