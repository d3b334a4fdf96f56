namespace MapRoom.Meta;

internal sealed class CountriesTree : BaseObject, ICountriesTree
{
    private readonly List<ICountryInTreeInfo> _elements = [];
    private readonly List<ITreeElementsConnection> _connections = [];

    public IEnumerable<ICountryInTreeInfo> elementsInfo => _elements;
    public IEnumerable<ITreeElementsConnection> connections => _connections;

    /// <summary>The lines come from the blockers and belong to the blocked country.</summary>
    public void Add(ICountryInTreeInfo element, ICountryUnlockingInfo country)
    {
        _elements.Add(element);
        foreach (var blocker in country.blockingCountries)
            _connections.Add(new TreeElementsConnection
            {
                parentLine = country.linePosition,
                parentColumn = country.columnPosition,
                fromLine = blocker.linePosition,
                fromColumn = blocker.columnPosition,
                toLine = country.linePosition,
                toColumn = country.columnPosition,
            });
    }
}
