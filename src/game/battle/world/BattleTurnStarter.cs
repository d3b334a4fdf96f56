namespace MapRoom.World;

public sealed class BattleTurnStarter : BaseObject
{
    private readonly IReadOnlyList<IBattleTurnStartAction> _actions;

    public BattleTurnStarter(IBattle battle, IReadOnlyList<IBattleTurnStartAction> actions)
    {
        _actions = actions;
        battle.OnNewTurnStarted += StartTurn;
    }

    private void StartTurn()
    {
        foreach (var action in _actions)
            action.Perform();
    }
}
