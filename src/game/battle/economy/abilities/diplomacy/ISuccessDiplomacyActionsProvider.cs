using MapRoom.Diplomacy;

namespace MapRoom.Economy;

/// <summary>How the user's diplomacy turns out. Computer players have no such events.</summary>
public interface ISuccessDiplomacyActionsProvider
{
    event DiplomacyActionSuccessfullyPerformed OnDiplomacyActionPerformed;

    event RefusedDiplomacyActionDelegate OnDiplomacyActionRefused;

    int userCountryId { get; }
}
