namespace MapRoom.Economy;

/// <summary>The purchases of all players. A battle without a HUD or without computer players lacks that source.</summary>
public sealed class ReinforcementsPurchases : BaseObject
{
    public ReinforcementsPurchases(
        IPlayer userPlayer, IReinforcementsSelector? reinforcementsSelector = null, IAiPlayersPaidEntitiesRepository? aiPurchases = null)
    {
        reinforcementsSelector?.OnReinforcementsPaid += (reinforcementsId, _) =>
            OnReinforcementsPaid?.Invoke(reinforcementsId, userPlayer.country.id);
        aiPurchases?.OnReinforcementsPaid += (reinforcementsId, countryId) => OnReinforcementsPaid?.Invoke(reinforcementsId, countryId);
    }

    /// <summary>With the buyer's true country id, the user's too.</summary>
    public event ReinforcementsPaidDelegate? OnReinforcementsPaid;
}
