namespace MapRoom.Diplomacy;

/// <summary>The alliances of two or more members in order of formation, and the indexes left for new ones.</summary>
public sealed class ActiveAlliances : BaseObject, IEnumerable<IAlliance>
{
    private readonly List<IAlliance> _alliances = [];
    private readonly Queue<int> _freeIndexes = new();

    public int count => _alliances.Count;

    public IAlliance this[int position] => _alliances[position];

    /// <summary>Every alliance takes two countries, so half as many indexes always suffice.</summary>
    public void FillIndexes(int playersTotal)
    {
        for (var index = 1; index <= playersTotal / 2; index++)
            _freeIndexes.Enqueue(index);
    }

    public void Add(IAlliance alliance)
    {
        if (alliance.index == Alliance.LoneIndex)
            alliance.SetIndex(_freeIndexes.Dequeue());
        _alliances.Add(alliance);
    }

    /// <summary>An alliance that has lost its last but one member lives on as that of a lone country.</summary>
    public void Remove(IAlliance alliance)
    {
        _alliances.Remove(alliance);
        _freeIndexes.Enqueue(alliance.index);
        alliance.SetIndex(Alliance.LoneIndex);
    }

    public void SaveTo(BinaryWriter writer)
    {
        writer.Write(_freeIndexes.Count);
        foreach (var index in _freeIndexes)
            writer.Write(index);
        writer.Write(_alliances.Count);
        foreach (var alliance in _alliances)
            Save(alliance, writer);
    }

    public void RestoreIndexesFrom(BinaryReader reader)
    {
        _alliances.Clear();
        _freeIndexes.Clear();
        for (var left = reader.ReadCount(sizeof(int)); left > 0; left--)
            _freeIndexes.Enqueue(reader.ReadInt32());
    }

    public IEnumerator<IAlliance> GetEnumerator() => _alliances.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private static void Save(IAlliance alliance, BinaryWriter writer)
    {
        writer.Write(alliance.allianceParticipantsCount);
        writer.Write(alliance.index);
        foreach (var member in alliance.allianceParticipants)
            writer.Write(member);
    }
}
