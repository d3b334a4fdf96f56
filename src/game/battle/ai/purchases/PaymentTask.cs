using MapRoom.Economy;

namespace MapRoom.Ai;

/// <summary>
/// Buys the first available entry of the shopping list; every n-th turn it buys all available ones. A country that has saved up
/// also pays for having its offers again at once, as the player may: their cooldowns keep a large one from spending what it earns.
/// </summary>
public sealed class PaymentTask(
    IAiPlayersPaidEntitiesRepository paidEntities, IReinforcementsRepository reinforcements, IPlayersTurnIncomeCounter incomes,
    IBattle battle, MainEnemy mainEnemy) : BaseObject, IAiTask
{
    /// <summary>Who is being overpowered needs his units now.</summary>
    private const int SavedIncomesInNeed = 1;

    private readonly Dictionary<string, PurchaseHabits> _habits = [];

    public bool repeatTwice => false;

    public bool ExecutionConditionSatisfiedFor(IPlayer player, IAiMemory memory) => paidEntities.GetTotalEntitiesFor(player.country.id) > 0;

    public void AddConfig(string presetName, string parameters) => _habits.TryAdd(presetName, PurchaseHabits.Parse(parameters));

    public bool Perform(IPlayer player, IAiMemory memory)
    {
        var habits = _habits[player.behaviorPreset];
        if (mainEnemy.GetExtraIncomes(player) is > 0 and var extraIncomes)
        {
            player.availableResources += (int)(extraIncomes * incomes.GetTurnIncomeFor(player));
            habits = habits with { savedIncomes = SavedIncomesInNeed };
        }
        var hasSavedUp = HasSavedUp(player, habits);
        if (hasSavedUp)
            RenewOffers(player);
        var buysAll = hasSavedUp || habits.IsBulkTurn(battle.turnNumber);
        for (var i = 0; i < paidEntities.GetTotalEntitiesFor(player.country.id); i++)
            if (paidEntities.GetEntityFor(player.country.id, i).Purchase(player) && !buysAll)
                break;
        return true;
    }

    private bool HasSavedUp(IPlayer player, PurchaseHabits habits) =>
        player.availableResources - reinforcements.resetCooldownPrice > habits.savedIncomes * (float)incomes.GetTurnIncomeFor(player);

    private void RenewOffers(IPlayer player)
    {
        if (reinforcements.GetReinforcementsFor(player.country.id)?.Any(offer => offer.turnsTillUnlock > 0) != true)
            return;
        player.availableResources -= reinforcements.resetCooldownPrice;
        reinforcements.ResetReinforcementsCooldown(player.country.id);
    }
}
