using MapRoom.DiplomacyAi;

namespace MapRoom.Playback;

public sealed class DiplomacyAIOffersSoundsPlayer : BaseObject
{
    private static readonly Dictionary<DiplomacyAction, string> SoundsForOffers = new()
    {
        [DiplomacyAction.AcceptTruce] = "ai_offer_armistice",
        [DiplomacyAction.AcceptAlliance] = "ai_offer_alliance",
        [DiplomacyAction.AcceptPeace] = "end_war",
        [DiplomacyAction.AllyStartWar] = "ally_declarated_war",
    };

    public DiplomacyAIOffersSoundsPlayer(ISoundsPlayer soundsPlayer, IDiplomacyAIOfferController offers)
    {
        offers.OnShown += offer =>
        {
            if (SoundsForOffers.TryGetValue(offer.diplomacyAction, out var sound))
                soundsPlayer.PlaySound(sound);
        };
        offers.OnOfferSwitched += () => soundsPlayer.PlaySound("switch_notifications");
    }
}
