namespace MapRoom.Missions;

public sealed class DiplomacyActionTaskInfo(ITaskParameters node, ICountriesRepository countries)
    : LeafTaskInfo<DiplomacyActionTaskParameters>(node, (text, it) => FillParametersInLocalizedDesc(text, it, countries))
{
    public override ITask CreateBattleTask(ITasksFactory tasksFactory) => tasksFactory.CreateDiplomacyActionTask(this);

    private static string FillParametersInLocalizedDesc(string text, DiplomacyActionTaskParameters it, ICountriesRepository countries) =>
        it.countryId is { } country ? text.FillColored("[country]", countries.GetCountryBy(country)!.localizedName) : text;
}
