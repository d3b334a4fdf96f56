namespace MapRoom.Diplomacy;

/// <summary>What diplomacy costs the user: points, and the pause after a refused offer.</summary>
public interface IUserDiplomacyActionsAplicator
{
    event DiplomacyPointsAmountChanged OnDiplomacyPointsAmountChanged;

    int currentDiplomacyPoints { get; set; }

    int maxDiplomacyPoints { get; }

    bool IsEnoughPointsFor(DiplomacyAction diplomacyAction);

    /// <summary>Takes the price unasked, down to 0: check first.</summary>
    void PayFor(DiplomacyAction diplomacyAction);

    /// <summary>With the user's bonuses of the moment; 0 when the scenario sets no price.</summary>
    int GetPriceFor(DiplomacyAction diplomacyAction);

    /// <summary>-1 when the offer is not blocked.</summary>
    int GetCurrentTurnsBlocked(int fromCountryId, int toCountryId, CountriesRelations relations);

    void StartDiplomacyBlock(int fromCountryId, int toCountryId, CountriesRelations relations);
}
