namespace MapRoom.DiplomacyAi;

/// <summary>One value of each of the last turns, the oldest first.</summary>
internal sealed class RecentValues(int turns)
{
    private readonly List<float> _values = [];

    public bool isFull => _values.Count >= turns;

    /// <summary>The mean change per turn. NaN for a single value, so that every comparison with it fails.</summary>
    public float trend => (_values[^1] - _values[0]) / (_values.Count - 1);

    public string shortage => $"There is not enough data for forecast. Only {_values.Count} turns data collected of {turns}.";

    public void Add(float value)
    {
        _values.Add(value);
        if (_values.Count > turns)
            _values.RemoveAt(0);
    }

    public void Clear() => _values.Clear();

    public void SaveTo(BinaryWriter writer)
    {
        writer.Write(_values.Count);
        _values.ForEach(writer.Write);
    }

    public void RestoreFrom(BinaryReader reader)
    {
        Clear();
        for (var left = reader.ReadCount(sizeof(float)); left > 0; left--)
            Add(reader.ReadSingle());
    }

    public override string ToString() => string.Join(", ", _values);
}
