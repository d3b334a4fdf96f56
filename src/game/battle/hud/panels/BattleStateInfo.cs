namespace MapRoom.Hud;

/// <summary>A snapshot.</summary>
public sealed class BattleStateInfo(IBattle battle, DateTime startDate, IInterpreter interpreter) : BaseObject, IBattleStateInfo
{
    private const int DaysInTurn = 14;

    public int turnNumber { get; } = battle.turnNumber;
    public string turnDate { get; } = startDate.AddDays((battle.turnNumber - 1) * DaysInTurn)
        .ToString(interpreter.Translate("battle/ID_DATE_FORMAT"), CultureInfo.InvariantCulture);

    public string userResources { get; } = battle.userPlayer.availableResources.ToText();
    public int userReadiness { get; } = battle.userPlayer.readiness.ToWholePercent();
}
