using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

public sealed class AIResourcesRequestModel(
    IDiplomacyHelpersController dialogs, IBattle battle, IUserDiplomacyActionsAplicator payer, ICountriesRelationsProvider relations)
    : AIRequestModel(DiplomacyAction.AcceptResources, payer, relations), IAIResourcesRequestModel
{
    public void GiveResourcesTo(int countryId, UserGiveResources onUserGiveResources)
    {
        if (battle.userPlayer.availableResources > 0)
            dialogs.ChooseAmountFor(DiplomacyAction.OfferResources, Give, otherwise: GiveNothing);
        else
            dialogs.ShowMessagePopup("common/ID_NO_RESOURCES_MESSAGE", [], GiveNothing);

        void GiveNothing() => onUserGiveResources(chosenAmount: 0);

        void Give(int amount)
        {
            Failsafe.Run("resources for an ally", () => Transfer(countryId, amount));
            onUserGiveResources(amount);
        }
    }

    private void Transfer(int countryId, int amount)
    {
        Pay();
        battle.GetPlayer(countryId)!.availableResources += amount;
        battle.userPlayer.availableResources -= amount;
    }
}
