namespace MapRoom.Economy;

public interface IReinforcementsDestinationSelectorView
{
    void ShowFor(IReadOnlyList<int> provinces, ProvinceSelectedDelegate callback);

    void ConfirmSelection(int selectedProvinceId, EndSelectionDelegate callback);
}
