namespace MapRoom.Economy;

/// <summary>The shopping lists of the computer players in this scenario.</summary>
public interface IAiPlayersPaidEntitiesRepository
{
    /// <summary>An offer of a list was bought. Landings are on no list.</summary>
    event ReinforcementsPaidDelegate OnReinforcementsPaid;

    /// <summary>0 for a country without a list.</summary>
    int GetTotalEntitiesFor(int playerCountryId);

    IAiPaidEntity GetEntityFor(int playerCountryId, int entityIndex);
}
