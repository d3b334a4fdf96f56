namespace MapRoom.Missions;

public sealed class OccupyProvincesTaskInfo(ITaskParameters node, IProvincesLocalizator provinces)
    : LeafTaskInfo<OccupyProvincesParameters>(node, (text, it) => text
        .FillNames("[provinces]", it.provincesIds.Select(provinces.GetProvinceName))
        .FillColored("[turns]", it.turns))
{
    public override ITask CreateBattleTask(ITasksFactory tasksFactory) => tasksFactory.CreateOccupyProvincesTask(this);
}
