namespace MapRoom.Hud;

public sealed class UserTurnEndProcessor(
    IBattle battle,
    IGuiEngine guiEngine,
    IImportantProvincePointer importantProvincePointer,
    IStartTutorial startTutorial) : BaseObject, IUserTurnEndProcessor
{
    public event UserTriesEndTurn? OnTryEndTurn;

    private IPlayer userPlayer => battle.userPlayer;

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

    /// <summary>The one whose troops were most likely forgotten: a large force at the front, not a lone garrison far away.</summary>
    private int? FindProvinceWithIdleTroops() => userPlayer.army.troopsProvinces
        .Where(provinceId => CountIdleUnits(provinceId) > 0)
        .OrderByDescending(IsAtFront)
        .ThenByDescending(CountIdleUnits)
        .Cast<int?>()
        .FirstOrDefault();

    private int CountIdleUnits(int provinceId) => userPlayer.army.GetTroopsAt(provinceId) is { } troops
        ? TroopsBranches.All.Sum(branch => troops.GetIdleUnits(branch).Count)
        : 0;

    private bool IsAtFront(int provinceId) => battle.GetProvinceNeighbours(provinceId)
        .Any(neighbour => battle.AreInEnemiesRelations(battle.GetProvinceOwnerId(neighbour.provinceId), userPlayer.country.id));

    private void ConfirmTurnEnd(int provinceWithIdleTroops) =>
        guiEngine.ShowQuestionDialog("battle/ID_END_TURN_CONFIRM", localizeQuestion: true, accepted =>
    {
        if (accepted)
            userPlayer.FinishMoves();
        else
            importantProvincePointer.PointTo(provinceWithIdleTroops);
    });
}
