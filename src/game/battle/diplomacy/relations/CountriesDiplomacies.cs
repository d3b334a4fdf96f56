/*
 * Stores each record twice: in a list that keeps the order of adding, and in an array indexed by
 * country id for direct lookup. Add fills both and refuses a repeated id.
 */
namespace MapRoom.Diplomacy;

/// <summary>The records of all countries, walked in the order of the start relations, found by id.</summary>
public sealed class CountriesDiplomacies : BaseObject, IEnumerable<ICountryDiplomacy>
{
    private readonly List<ICountryDiplomacy> _records = [];
    private ICountryDiplomacy?[] _recordsById = [];

    public int count => _records.Count;

    public ICountryDiplomacy this[int countryId] => Find(countryId)
        ?? throw new KeyNotFoundException($"Country {countryId} has no relations: the scenario's start relations don't list it.");

    public ICountryDiplomacy? Find(int countryId) =>
        (uint)countryId < (uint)_recordsById.Length ? _recordsById[countryId] : null;

    public void Add(ICountryDiplomacy record)
    {
        if (Find(record.countryId) != null)
            throw new InvalidDataException($"The start relations list country {record.countryId} twice.");
        // The array grows to fit the id: 7 makes its length 8, and ids without a country stay
        // null.
        if (record.countryId >= _recordsById.Length)
            Array.Resize(ref _recordsById, record.countryId + 1);
        _recordsById[record.countryId] = record;
        _records.Add(record);
    }

    public IEnumerator<ICountryDiplomacy> GetEnumerator() => _records.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
