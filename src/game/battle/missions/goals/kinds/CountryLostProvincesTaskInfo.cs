namespace MapRoom.Missions;

public sealed class CountryLostProvincesTaskInfo(ITaskParameters node, ICountriesRepository countries, IProvincesLocalizator provinces)
    : LeafTaskInfo<CountryLostProvincesParameters>(node, (text, it) => FillParametersInLocalizedDesc(text, it, countries, provinces))
{
    public override ITask CreateBattleTask(ITasksFactory tasksFactory) => tasksFactory.CreateCountryLostProvincesTask(this);

    private static string FillParametersInLocalizedDesc(
        string text, CountryLostProvincesParameters it, ICountriesRepository countries, IProvincesLocalizator provinces)
    {
        text = text.FillColored("[country]", countries.GetCountryBy(it.countryId)!.localizedName);
        return it.provincesIds is { } ids ? text.FillNames("[provinces]", ids.Select(provinces.GetProvinceName)) : text;
    }
}
