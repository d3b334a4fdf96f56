namespace MapRoom.World;

/// <summary>
/// Players ask for "land" all the time, to know whether they still exist. The other filters know the players, who need
/// this factory first, so they are looked up when they are asked for.
/// </summary>
public sealed class ProvincesFiltersFactory(ServiceContainer container, [Id(LandProvincesFilter.FILTER_ID)] IProvincesFilter landFilter)
    : BaseObject, IProvincesFiltersFactory
{
    public IProvincesFilter Create(string filterId) =>
        filterId == LandProvincesFilter.FILTER_ID ? landFilter : container.Resolve<IProvincesFilter>(filterId);
}
