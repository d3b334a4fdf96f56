using MapRoom.Diplomacy;

namespace MapRoom.Economy;

/// <summary>How the user's diplomacy turns out. Computer players have no such events.</summary>
public interface ISuccessDiplomacyActionsProvider
{
    event DiplomacyActionSuccessfullyPerformed OnDiplomacyActionPerformed;

    event RefusedDiplomacyActionDelegate OnDiplomacyActionRefused;

    /// <summary>The user has accepted an offer of a computer player.</summary>
    event RefusedDiplomacyActionDelegate OnAcceptOffer;

    int userCountryId { get; }
}
