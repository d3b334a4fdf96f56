namespace MapRoom.Missions;

public sealed class DestroyCountriesTaskInfo(ITaskParameters node, ICountriesRepository countries)
    : LeafTaskInfo<DestroyCountriesTaskParameters>(node, (text, it) => FillParametersInLocalizedDesc(text, it, countries))
{
    public override ITask CreateBattleTask(ITasksFactory tasksFactory) => tasksFactory.CreateDestroyCountriesTask(this);

    private static string FillParametersInLocalizedDesc(string text, DestroyCountriesTaskParameters it, ICountriesRepository countries)
    {
        if (it.countriesIds is { } ids)
            text = text.FillNames("[countries]", ids.Select(id => countries.GetCountryBy(id)!.localizedName))
                .FillColored("[countries_amount]", ids.Length);
        return text.FillColored("[amount]", it.amount);
    }
}
