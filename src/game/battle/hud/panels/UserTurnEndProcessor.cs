namespace MapRoom.Hud;

public sealed class UserTurnEndProcessor(
    IPlayersRepository playersRepository,
    IGuiEngine guiEngine,
    IImportantProvincePointer importantProvincePointer,
    IStartTutorial startTutorial) : BaseObject, IUserTurnEndProcessor
{
    public event UserTriesEndTurn? OnTryEndTurn;

    private IPlayer userPlayer => playersRepository.userPlayer;

    /// <summary>The tutorial tells the player when to end the turn, so it needs no question.</summary>
    public void FinishUserTurn()
    {
        var provinceWithIdleTroops = startTutorial.completed ? FindProvinceWithIdleTroops() : null;
        if (provinceWithIdleTroops is { } provinceId)
            ConfirmTurnEnd(provinceId);
        else
            userPlayer.FinishMoves();
        OnTryEndTurn?.Invoke(provinceWithIdleTroops != null);
    }

    private int? FindProvinceWithIdleTroops()
    {
        foreach (var provinceId in userPlayer.army.troopsProvinces)
            if (userPlayer.army.GetTroopsAt(provinceId) is { } troops && Array.Exists(TroopsBranches.All, troops.HasIdleUnitsIn))
                return provinceId;
        return null;
    }

    private void ConfirmTurnEnd(int provinceWithIdleTroops) =>
        guiEngine.ShowQuestionDialog("battle/ID_END_TURN_CONFIRM", localizeQuestion: true, accepted =>
    {
        if (accepted)
            userPlayer.FinishMoves();
        else
            importantProvincePointer.PointTo(provinceWithIdleTroops);
    });
}
