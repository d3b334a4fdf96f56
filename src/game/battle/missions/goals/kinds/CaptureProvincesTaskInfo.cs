namespace MapRoom.Missions;

public sealed class CaptureProvincesTaskInfo(ITaskParameters node, IProvincesLocalizator provinces)
    : LeafTaskInfo<CaptureProvincesTaskParameters>(node, (text, it) => FillParametersInLocalizedDesc(text, it, provinces))
{
    public override ITask CreateBattleTask(ITasksFactory tasksFactory) => tasksFactory.CreateCaptureProvincesTask(this);

    private static string FillParametersInLocalizedDesc(string text, CaptureProvincesTaskParameters it, IProvincesLocalizator provinces)
    {
        if (it.provincesIds is { } ids)
            text = text.FillNames("[provinces]", ids.Select(provinces.GetProvinceName)).FillColored("[provinces_amount]", ids.Length);
        return text.FillColored("[amount]", it.amount);
    }
}
