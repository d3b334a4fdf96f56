namespace MapRoom.Hud;

public sealed class BattleHudModel(IBattle battle) : BaseObject, IBattleHudModel
{
    public event BattleCurrentPlayerChangedDelegate OnActivePlayerChanged
    {
        add => battle.OnCurrentPlayerChanged += value;
        remove => battle.OnCurrentPlayerChanged -= value;
    }

    public PlayerControllerType activePlayerControllerType => battle.currentPlayer.controllerType;
}
