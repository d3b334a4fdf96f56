using MapRoom.Diplomacy;

namespace MapRoom.Commands;

/// <summary>Never makes a command. It explains why troops cannot enter the provinces of an ally.</summary>
public sealed class RelocateToAllyTerritoryCommandFactory(
    ICountriesRelationsProvider countriesRelations,
    IBattle battle,
    IGuiEngine guiEngine,
    IInterpreter interpreter) : BaseObject, IBattleCommandFactory
{
    private readonly int _userCountryId = battle.userPlayer.country.id;

    public BattleCommandType commandType => BattleCommandType.Relocate;

    public bool CanCreateCommand(
        int sourceProvinceId, int destinationProvinceId, TroopsBranch branch, int unitsWaitingMoveToDestinationTotal) =>
        battle.GetProvinceOwnerId(sourceProvinceId) == _userCountryId
        && CanReach(sourceProvinceId, destinationProvinceId, branch)
        && IsAlly(battle.GetProvinceOwnerId(destinationProvinceId));

    public IBattleCommand? CreateCommand(
        int sourceProvinceId, int destinationProvinceId, TroopsBranch branch, int unitsWaitingMoveToDestinationTotal) => null;

    public IReadOnlyList<int>? GetDestinationProvincesForTroopsAt(int provinceId, TroopsBranch branch) => [];

    public IReadOnlyList<float>? GetDestinationRangesForTroopsAt(int provinceId, TroopsBranch branch) => [];

    public IReadOnlyList<IProtectedArea>? GetEnemiesProtectedAreasForTroopsAt(int sourceProvinceId, TroopsBranch branch) => [];

    public void WarnUserAboutDanger(int destinationProvinceId, CommandWarningClosedDelegate closedCallback)
    {
        var ownerId = battle.GetProvinceOwnerId(destinationProvinceId);
        if (!IsAlly(ownerId))
        {
            closedCallback(ignored: false);
            return;
        }
        var key = battle.HasTroopsAt(destinationProvinceId)
            ? "battle/ID_CANNOT_ATTACK_ALLY_TROOPS"
            : "battle/ID_CANNOT_RELOCATE_TO_ALLY_PROVINCE";
        var message =
            string.Format(CultureInfo.InvariantCulture, interpreter.Translate(key), battle.GetPlayer(ownerId)!.country.localizedName);
        guiEngine.ShowMessageDialog(message, localizeMessage: false, () => closedCallback(ignored: false));
    }

    private bool IsAlly(int countryId) =>
        countriesRelations.GetCountriesRelations(countryId, _userCountryId, includeDestroyedCountries: false) == CountriesRelations.Ally;

    private bool CanReach(int sourceProvinceId, int destinationProvinceId, TroopsBranch branch) => branch == TroopsBranch.Air
        ? battle.userPlayer.army.GetTroopsAt(sourceProvinceId)?.GetIdleUnits(branch)
            .SelectInRange(battle.GetWorldDistanceBetween(sourceProvinceId, destinationProvinceId)).Count > 0
        : battle.CanCross(sourceProvinceId, destinationProvinceId, branch);
}
