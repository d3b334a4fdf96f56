namespace MapRoom.Meta;

public sealed class StartBonusesInfoProvider(
    IStartBonusesRepository bonusesRepository, ICountriesRepository countriesRepository, INewMissionStarter newMissionStarter)
    : BaseObject, IStartBonusesInfoProvider
{
    private IStartBonus? _selectedBonus;
    private string? _selectedIn;
    private int _selectedPage;

    /// <summary>A bonus of another scenario cannot be seen any more, so it is deselected: nobody pays for it unawares.</summary>
    public IStartBonus? selectedBonus
    {
        get
        {
            if (_selectedIn != scenarioId)
                DeselectBonus();
            return _selectedBonus;
        }
    }

    public int? selectedPage => selectedBonus == null ? null : _selectedPage;

    private string scenarioId => newMissionStarter.selectedScenarioId;

    public int GetLastPageFor(int level) => bonusesRepository.GetMaxAvailableBonusesGroupIndex(scenarioId, level);

    public IReadOnlyList<IStartBonusInfo> GetBonusesInfo(int page)
    {
        var country = countriesRepository.GetCountryBy(newMissionStarter.selectedCountryId)!;
        return [.. bonusesRepository.GetStartBonusesAt(scenarioId, page)
            .Select(bonus => new StartBonusInfo(bonus, country, bonus == selectedBonus))];
    }

    public void SelectBonus(int page, int index) =>
        (_selectedBonus, _selectedIn, _selectedPage) = (bonusesRepository.GetStartBonusesAt(scenarioId, page)[index], scenarioId, page);

    public void DeselectBonus() => _selectedBonus = null;

    public void StartMission()
    {
        if (selectedBonus is { } bonus)
            newMissionStarter.SelectStartBonus(bonus.index);
        newMissionStarter.StartMission();
    }
}
