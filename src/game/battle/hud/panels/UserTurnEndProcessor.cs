namespace MapRoom.Hud;

public sealed class UserTurnEndProcessor(
    IPlayer userPlayer,
    IGuiEngine guiEngine,
    IImportantProvincePointer importantProvincePointer,
    IStartTutorial startTutorial) : BaseObject, IUserTurnEndProcessor
{
    public event UserTriesEndTurn? OnTryEndTurn;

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

    private int? FindProvinceWithIdleTroops() =>
        userPlayer.army.troopsProvinces.Where(HasIdleTroops).Cast<int?>().FirstOrDefault();

    private bool HasIdleTroops(int provinceId) =>
        userPlayer.army.GetTroopsAt(provinceId) is { } troops && TroopsBranches.All.Any(troops.HasIdleUnitsIn);

    private void ConfirmTurnEnd(int provinceWithIdleTroops) =>
        guiEngine.ShowQuestionDialog("battle/ID_END_TURN_CONFIRM", localizeQuestion: true, accepted =>
    {
        if (accepted)
            userPlayer.FinishMoves();
        else
            importantProvincePointer.PointTo(provinceWithIdleTroops);
    });
}
