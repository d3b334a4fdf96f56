namespace MapRoom.Commands;

/// <summary>The ids of the picked units; null when the user picked none.</summary>
public delegate void TroopsSelectedDelegate(IReadOnlyList<int>? selectedTroopsIds);

public interface ITroopsSelectorView : IDisposable
{
    event TroopsSelectedDelegate OnTroopsSelected;

    void Show();

    void FillWith(BattleCommandType commandType, IReadOnlyList<IBattleCommandTroopsInfo> availableTroops, int freePlaces);
}
