namespace MapRoom.Hud;

public interface IBattleHudModel
{
    event BattleCurrentPlayerChangedDelegate OnActivePlayerChanged;

    PlayerControllerType activePlayerControllerType { get; }
}
