namespace MapRoom.World;

/// <summary>
/// A player's provinces in the order of acquisition. Ownership is queried thousands of times a turn, so it is looked up in an array.
/// </summary>
internal sealed class OwnedProvinces
{
    private readonly List<int> _ids = [];
    private int[] _timesOwned = [];

    public int count => _ids.Count;

    public int this[int index] => _ids[index];

    public bool Contains(int provinceId) => (uint)provinceId < (uint)_timesOwned.Length && _timesOwned[provinceId] > 0;

    public void Add(int provinceId)
    {
        if (provinceId >= _timesOwned.Length)
            Array.Resize(ref _timesOwned, Math.Max(provinceId + 1, 2 * _timesOwned.Length));
        _timesOwned[provinceId]++;
        _ids.Add(provinceId);
    }

    public void Remove(int provinceId)
    {
        if (_ids.Remove(provinceId))
            _timesOwned[provinceId]--;
    }

    public void Clear()
    {
        _ids.Clear();
        Array.Clear(_timesOwned);
    }
}
