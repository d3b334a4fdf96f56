using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

public sealed class AIDivisionsRequestModel(
    IDivisionsLendingOperation lending, IBattle battle, IUserDiplomacyActionsAplicator payer, ICountriesRelationsProvider relations)
    : AIRequestModel(DiplomacyAction.AcceptDivisions, payer, relations), IAIDivisionsRequestModel
{
    /// <summary>Divisions that came home after the ally asked may have taken his last free place.</summary>
    public void GiveDivisionsTo(int countryId, UserGiveDivisionsPerformed onUserGiveDivisionsPerformed)
    {
        var available = lending.GetAvailableDivisionsToLend(countryId);
        var emptySlots = lending.GetEmptySlots(countryId);
        if (available.Count > 0 && emptySlots > 0)
            lending.Perform(battle.GetPlayer(countryId)!, available, emptySlots, Finish);
        else
            Finish(success: false);

        void Finish(bool success)
        {
            if (success)
                Failsafe.Run("divisions for an ally", Pay);
            onUserGiveDivisionsPerformed(success);
        }
    }
}
