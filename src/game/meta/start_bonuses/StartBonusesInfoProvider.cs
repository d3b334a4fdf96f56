namespace MapRoom.Meta;

public sealed class StartBonusesInfoProvider(
    IStartBonusesRepository bonusesRepository, ICountriesRepository countriesRepository, INewMissionStarter newMissionStarter)
    : BaseObject, IStartBonusesInfoProvider
{
    public IStartBonus? selectedBonus { get; private set; }

    private string scenarioId => newMissionStarter.selectedScenarioId;

    public int GetLastPageFor(int level) => bonusesRepository.GetMaxAvailableBonusesGroupIndex(scenarioId, level);

    public IReadOnlyList<IStartBonusInfo> GetBonusesInfo(int page)
    {
        var country = countriesRepository.GetCountryBy(newMissionStarter.selectedCountryId)!;
        return [.. bonusesRepository.GetStartBonusesAt(scenarioId, page)
            .Select(bonus => new StartBonusInfo(bonus, country, bonus == selectedBonus))];
    }

    public void SelectBonus(int page, int index) => selectedBonus = bonusesRepository.GetStartBonusesAt(scenarioId, page)[index];

    public void DeselectBonus() => selectedBonus = null;

    public void StartMission()
    {
        if (selectedBonus is { } bonus)
            newMissionStarter.SelectStartBonus(bonus.index);
        newMissionStarter.StartMission();
    }
}
