using MapRoom.DiplomacyAi;

namespace MapRoom.Saves;

/// <summary>Every answer is saved, also a refusal that changes nothing else: a restart must not ask again.</summary>
public sealed class DiplomacyOfferRespondedSaveEvent(
    IAIDiplomacyOffersQueue offers, IAIResourcesRequestAction resourcesRequest, IAIDivisionsRequestAction divisionsRequest,
    IPendingAlliesWarsQueue alliesWars) : BattleProgressSaveEvent(save =>
    {
        offers.OnOfferResponded += save.Invoke;
        resourcesRequest.OnRequestResponsed += save.Invoke;
        divisionsRequest.OnRequestResponsed += save.Invoke;
        alliesWars.OnResponded += save.Invoke;
    });
