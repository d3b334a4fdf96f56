namespace MapRoom.Diplomacy;

public delegate void SelectedDiplomacyTabChanged(DiplomacyInfoType tabType);

public delegate void SelectedCountryChanged(int countryId);

public delegate void ApllyAction(int countryId, DiplomacyAction actionType);

public interface IDiplomacyView : IDisposable
{
    event SelectedDiplomacyTabChanged OnSelectedDiplomacyTabChanged;

    event SelectedCountryChanged OnSelectedCountryChanged;

    /// <summary>The selected row was clicked again.</summary>
    event SelectedCountryChanged OnSelectedCountryClick;

    event ApllyAction OnApllyAction;

    event Action OnBuyMoreResources;

    DiplomacyInfoType selectedTabType { get; }

    /// <summary>-1 for none.</summary>
    int selectedCountryId { get; }

    void Show();

    void Hide();

    void SetDiplomacyPoints(int currentDiplomacyPoint, int maxDiplomacyPoints);

    void SetSelfCountryFlag(Sprite? flag);

    void SetResourcesAmount(int amount);

    /// <summary>Leaves no country selected.</summary>
    void FillWith(DiplomacyInfoType tabType, IReadOnlyList<IDiplomacyCountryInfo> countriesInfo);

    void FillDiplomacyActions(IReadOnlyList<IDiplomacyActionInfo> actionsInfo);

    void SelectCountry(int countryId);
}
