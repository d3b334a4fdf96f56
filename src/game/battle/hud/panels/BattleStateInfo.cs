namespace MapRoom.Hud;

/// <summary>Not cached: every read queries the battle.</summary>
public sealed class BattleStateInfo(IBattle battle, DateTime startDate, IInterpreter interpreter) : BaseObject, IBattleStateInfo
{
    private const int DaysInTurn = 14;

    public Sprite? currentPlayerFlag => battle.currentPlayer.country.GetFlag(CountryFlag.Ordinary);

    public string currentPlayerNameId => battle.currentPlayer.country.nameLocalizationId;

    public int turnNumber => battle.turnNumber;

    public string turnDate => startDate.AddDays((battle.turnNumber - 1) * DaysInTurn)
        .ToString(interpreter.Translate("battle/ID_DATE_FORMAT"), CultureInfo.InvariantCulture);

    public string userResources => battle.userPlayer.availableResources.ToText();

    public int userReadiness => battle.userPlayer.readiness.ToWholePercent();
}
