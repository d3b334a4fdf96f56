namespace MapRoom.Economy;

public interface IReinforcementsDestinationSelectorView
{
    void ShowFor(IReadOnlyList<int> provinces, ProvinceSelectedDelegate callback);

    void ConfirmSelection(int selectedProvinceId, EndSelectionDelegate callback);

    /// <summary>Marks candidates without room for all units. The user may still choose them and make room later.</summary>
    void ShowAsFull(IReadOnlyList<int> provinces);
}
