namespace MapRoom.Missions;

public sealed class DecreaseCountryProvincesTaskInfo(ITaskParameters node, ICountriesRepository countries)
    : LeafTaskInfo<DecreaseCountryProvincesParameters>(node, (text, it) => text
        .FillColored("[country]", countries.GetCountryBy(it.countryId)!.localizedName)
        .FillColored("[amount]", it.amount))
{
    public override ITask CreateBattleTask(ITasksFactory tasksFactory) => tasksFactory.CreateDecreaseCountryProvincesTask(this);
}
