namespace MapRoom.World;

public sealed class BattleTurnStarter : BaseObject
{
    private readonly IBattle _battle;
    private readonly IReadOnlyList<IBattleTurnStartAction> _actions;

    public BattleTurnStarter(IBattle battle, IReadOnlyList<IBattleTurnStartAction> actions)
    {
        (_battle, _actions) = (battle, actions);
        battle.OnNewTurnStarted += StartTurn;
    }

    private void StartTurn()
    {
        Log.Line($"Turn {_battle.turnNumber}");
        foreach (var action in _actions)
            Failsafe.Run(action.GetType().Name, action.Perform);
    }
}
