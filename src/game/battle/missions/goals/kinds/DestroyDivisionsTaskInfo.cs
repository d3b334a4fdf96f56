namespace MapRoom.Missions;

public sealed class DestroyDivisionsTaskInfo(ITaskParameters node, ICountriesRepository countries, IUnitsLocalizator units)
    : LeafTaskInfo<DestroyDivisionsParameters>(node, (text, it) => FillParametersInLocalizedDesc(text, it, countries, units))
{
    public override ITask CreateBattleTask(ITasksFactory tasksFactory) => tasksFactory.CreateDestroyDivisionsTaskInfo(this);

    private static string FillParametersInLocalizedDesc(
        string text, DestroyDivisionsParameters it, ICountriesRepository countries, IUnitsLocalizator units)
    {
        if (it.countryId is { } country)
            text = text.FillColored("[country]", countries.GetCountryBy(country)!.localizedName);
        if (it.unitType is { } types)
            text = text.FillNames("[type]", types.Select(type => units.GetNameOfUnitsType(type).ToLowerInvariant()));
        return text.FillColored("[amount]", it.amount);
    }
}
