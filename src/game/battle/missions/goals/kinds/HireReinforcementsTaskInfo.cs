namespace MapRoom.Missions;

public sealed class HireReinforcementsTaskInfo(ITaskParameters node, IUnitsLocalizator units)
    : LeafTaskInfo<HireReinforcementsParameters>(node, (text, it) => FillParametersInLocalizedDesc(text, it, units))
{
    public override ITask CreateBattleTask(ITasksFactory tasksFactory) => tasksFactory.CreateHireReinforcementsTaskInfo(this);

    private static string FillParametersInLocalizedDesc(string text, HireReinforcementsParameters it, IUnitsLocalizator units)
    {
        if (it.unitType is { } types)
            text = text.FillNames("[type]", types.Select(type => units.GetNameOfUnitsType(type).ToLowerInvariant()));
        return text.FillColored("[amount]", it.amount);
    }
}
