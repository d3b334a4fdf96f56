namespace MapRoom.Commands;

public delegate void TroopsSelectionResultDelegate(bool selected, IReadOnlyList<IPlayerArmyTroopsUnit> selectedUnits);

/// <summary>Lets the user pick the units of a command.</summary>
public interface ITroopsSelector
{
    void Show(
        BattleCommandType commandType,
        IReadOnlyList<IPlayerArmyTroopsUnit> availableUnits,
        int freeDestinationPlaces,
        TroopsSelectionResultDelegate selectedCallback);
}
