namespace MapRoom.World;

public sealed class ProvincesFiltersFactory(ServiceContainer container, LandProvincesFilter landFilter)
    : BaseObject, IProvincesFiltersFactory
{
    public IProvincesFilter Create(string filterId) => filterId switch
    {
        LandProvincesFilter.FILTER_ID => landFilter,
        KeyProvincesFilter.FILTER_ID => container.Resolve<KeyProvincesFilter>(), // it needs the players, and they need this factory
        _ => throw new ArgumentException($"There is no filter «{filterId}»"),
    };
}
