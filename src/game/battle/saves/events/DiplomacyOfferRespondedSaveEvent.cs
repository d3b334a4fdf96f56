using MapRoom.DiplomacyAi;

namespace MapRoom.Saves;

/// <summary>Every answer is saved, also a refusal that changes nothing else: a restart must not ask again.</summary>
public sealed class DiplomacyOfferRespondedSaveEvent : BaseObject, IBattleProgressSaveEvent
{
    public DiplomacyOfferRespondedSaveEvent(IAIDiplomacyOffersQueue offers, IAIResourcesRequestAction resourcesRequest,
        IAIDivisionsRequestAction divisionsRequest, IPendingAlliesWarsQueue alliesWars)
    {
        offers.OnOfferResponded += Raise;
        resourcesRequest.OnRequestResponsed += Raise;
        divisionsRequest.OnRequestResponsed += Raise;
        alliesWars.OnResponded += Raise;
    }

    public event BattleProgressSaveEventRaisedDelegate? OnRaised;

    private void Raise() => OnRaised?.Invoke();
}
