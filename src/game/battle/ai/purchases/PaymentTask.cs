using MapRoom.Economy;

namespace MapRoom.Ai;

/// <summary>Buys the first available entry of the shopping list; every n-th turn it buys all available ones.</summary>
public sealed class PaymentTask(IAiPlayersPaidEntitiesRepository paidEntities, IBattle battle) : BaseObject, IAiTask
{
    private readonly Dictionary<string, int> _maxPaymentsPeriod = [];

    public bool repeatTwice => false;

    public bool ExecutionConditionSatisfiedFor(IPlayer player, IAiMemory memory) => paidEntities.GetTotalEntitiesFor(player.country.id) > 0;

    /// <summary>The turns from one bulk purchase to the next; 0 for never.</summary>
    public void AddConfig(string presetName, string parameters) =>
        _maxPaymentsPeriod.TryAdd(presetName, int.Parse(parameters, CultureInfo.InvariantCulture));

    public bool Perform(IPlayer player, IAiMemory memory)
    {
        var period = _maxPaymentsPeriod[player.behaviorPreset];
        var isBulkTurn = period != 0 && battle.turnNumber % period == 0;
        for (var i = 0; i < paidEntities.GetTotalEntitiesFor(player.country.id); i++)
            if (paidEntities.GetEntityFor(player.country.id, i).Purchase(player) && !isBulkTurn)
                break;
        return true;
    }
}
