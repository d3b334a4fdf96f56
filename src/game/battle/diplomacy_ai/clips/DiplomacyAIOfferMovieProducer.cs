using MapRoom.Playback;

namespace MapRoom.DiplomacyAi;

public sealed class DiplomacyAIOfferMovieProducer(
    IBattle battle, IDiplomacyAIOffersStateProvider offers, IDiplomacyAIOfferController controller)
    : QuestionMovieProducer(battle)
{
    protected override IMovieClip? CreateClip() => offers.hasPendingOffers ? new DiplomacyAIOfferMovieClip(controller) : null;
}
