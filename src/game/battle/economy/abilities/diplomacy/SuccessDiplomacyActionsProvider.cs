using MapRoom.Diplomacy;

namespace MapRoom.Economy;

public sealed class SuccessDiplomacyActionsProvider(IDiplomacyController diplomacyController, IPlayer userPlayer)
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

    public int userCountryId { get; } = userPlayer.country.id;
}
