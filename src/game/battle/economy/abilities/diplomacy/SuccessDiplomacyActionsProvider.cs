using MapRoom.Diplomacy;
using MapRoom.DiplomacyAi;

namespace MapRoom.Economy;

public sealed class SuccessDiplomacyActionsProvider(
    IDiplomacyController diplomacyController, IAIDiplomacyOffersInfoProvider offersInfoProvider, IPlayer userPlayer)
    : BaseObject, ISuccessDiplomacyActionsProvider
{
    public event DiplomacyActionSuccessfullyPerformed OnDiplomacyActionPerformed
    {
        add => diplomacyController.OnDiplomacyActionPerformed += value;
        remove => diplomacyController.OnDiplomacyActionPerformed -= value;
    }

    public event RefusedDiplomacyActionDelegate OnDiplomacyActionRefused
    {
        add => diplomacyController.OnDiplomacyActionRefused += value;
        remove => diplomacyController.OnDiplomacyActionRefused -= value;
    }

    public event RefusedDiplomacyActionDelegate OnAcceptOffer
    {
        add => offersInfoProvider.OnAcceptOffer += value;
        remove => offersInfoProvider.OnAcceptOffer -= value;
    }

    public int userCountryId { get; } = userPlayer.country.id;
}
