/*
 * Offers the user's possible moves and turns a chosen one into a command by asking a list of
 * factories, one for each way to act. CanCreateCommand and the queries for destinations and
 * protected areas merge the answers of the factories. CreateCommand goes further: it collects the
 * factories that fit, lets the user choose if there are several, has the chosen one warn of
 * danger, and checks again before it builds the command. The result comes through a callback,
 * perhaps much later, as dialogs may stand in between.
 */
namespace MapRoom.Commands;

public sealed class BattleCommandsCreator(
    IReadOnlyList<IBattleCommandFactory> commandFactories, ITroopsActionSelector actionSelector, IGuiEngine guiEngine)
    : BaseObject, IBattleCommandsCreator
{
    /// <summary>Circles that differ by less look like one.</summary>
    private const float MinRangesDifference = 0.1f;

    public bool CanCreateCommand(
        int sourceProvinceId, int destinationProvinceId, TroopsBranch branch, int unitsWaitingMoveToDestinationTotal)
    {
        foreach (var factory in commandFactories)
        {
            if (factory.CanCreateCommand(sourceProvinceId, destinationProvinceId, branch, unitsWaitingMoveToDestinationTotal))
                return true;
        }
        return false;
    }

    public void CreateCommand(
        int sourceProvinceId,
        int destinationProvinceId,
        TroopsBranch branch,
        int unitsWaitingMoveToDestinationTotal,
        BattleCommandCreatedDelegate createdCallback)
    {
        var suitable = commandFactories
            .Where(factory => factory.CanCreateCommand(sourceProvinceId, destinationProvinceId, branch, unitsWaitingMoveToDestinationTotal))
            .ToArray();
        // No factory fits, so the answer is null at once. A single one needs no choice and goes
        // straight to its warning.
        if (suitable.Length == 0)
            createdCallback(null);
        else if (suitable.Length == 1)
            WarnAndCreate(suitable[0]);
        else
            actionSelector.Show([.. suitable.Select(factory => factory.commandType)], sourceProvinceId, CreateSelected);

        // The selector returns only a type, so if two suitable factories share one, the earlier in
        // the list is used.
        void CreateSelected(BattleCommandType type) => WarnAndCreate(suitable.First(factory => factory.commandType == type));

        void WarnAndCreate(IBattleCommandFactory factory) => factory.WarnUserAboutDanger(destinationProvinceId, goesOn =>
        {
            // Refusing the warning counts as an answer and gives null. Otherwise the check is made
            // a second time, because the battle may have changed while the dialog was open and the
            // factory itself does not check when it creates.
            if (!goesOn)
                createdCallback(null);
            else if (factory.CanCreateCommand(sourceProvinceId, destinationProvinceId, branch, unitsWaitingMoveToDestinationTotal))
                createdCallback(factory.CreateCommand(
                    sourceProvinceId, destinationProvinceId, branch, unitsWaitingMoveToDestinationTotal));
            else
                ExplainClosedRoute(() => createdCallback(null));
        });
    }

    public ITroopsPossibleDestinations GetDestinationsForTroopsAt(
        int sourceProvinceId, TroopsBranch branch, IReadOnlyList<(int source, int destination)>? allowedMoves)
    {
        var provinces = new List<int>();
        var ranges = new List<float>();
        foreach (var factory in commandFactories)
        {
            // A factory may answer null when it has nothing to offer, which counts here as an
            // empty list.
            foreach (var provinceId in factory.GetDestinationProvincesForTroopsAt(sourceProvinceId, branch) ?? [])
            {
                // Without a list of allowed moves the comparison is null != false, which is true,
                // so every province passes. Provinces named by several factories are listed once.
                if (!provinces.Contains(provinceId) && allowedMoves?.Contains((sourceProvinceId, provinceId)) != false)
                    provinces.Add(provinceId);
            }
            foreach (var range in factory.GetDestinationRangesForTroopsAt(sourceProvinceId, branch) ?? [])
            {
                // A range must differ from all those already listed. After 3.0, a range of 3.05 is
                // dropped and 3.2 is added; the one that came first stays.
                if (ranges.TrueForAll(listed => Math.Abs(listed - range) > MinRangesDifference))
                    ranges.Add(range);
            }
        }
        return new TroopsPossibleDestinations(provinces, ranges);
    }

    /// <summary>
    /// Areas are joined in factory order, and duplicates are kept.
    /// </summary>
    public IReadOnlyList<IProtectedArea> GetEnemiesProtectedAreasForTroopsAt(int sourceProvinceId, TroopsBranch branch) =>
        [.. commandFactories.SelectMany(factory => factory.GetEnemiesProtectedAreasForTroopsAt(sourceProvinceId, branch) ?? [])];

    /// <summary>The user may have started a war with the country that holds the sea between the provinces.</summary>
    private void ExplainClosedRoute(MessageDialogClosedDelegate closedCallback) =>
        guiEngine.ShowMessageDialog("battle/ID_SEA_ROUTE_CLOSED_BY_WAR", localizeMessage: true, closedCallback);
}
