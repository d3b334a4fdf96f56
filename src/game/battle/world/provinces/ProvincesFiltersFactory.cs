namespace MapRoom.World;

/// <summary>
/// The "land" filter is on a hot path (it tells whether a player still exists). The other filters depend on the players, which depend
/// on this factory, so they are resolved lazily to break the cycle.
/// </summary>
public sealed class ProvincesFiltersFactory(ServiceContainer container, [Id(LandProvincesFilter.FILTER_ID)] IProvincesFilter landFilter)
    : BaseObject, IProvincesFiltersFactory
{
    public IProvincesFilter Create(string filterId) =>
        filterId == LandProvincesFilter.FILTER_ID ? landFilter : container.Resolve<IProvincesFilter>(filterId);
}
