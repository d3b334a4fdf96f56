namespace MapRoom.Missions;

public sealed class HoldOutTaskInfo(ITaskParameters node, ICountriesRepository countries)
    : LeafTaskInfo<HoldOutParameters>(node, (text, it) => text
        .FillColored("[country]", countries.GetCountryBy(it.countryId)!.localizedName)
        .FillColored("[turns]", it.turns))
{
    public override ITask CreateBattleTask(ITasksFactory tasksFactory) => tasksFactory.CreateHoldOutTask(this);
}
