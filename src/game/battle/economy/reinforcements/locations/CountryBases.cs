namespace MapRoom.Economy;

/// <summary>One country's provinces that take reinforcements, and the captured ones that don't yet.</summary>
internal sealed class CountryBases
{
    /// <summary>In the order of addition.</summary>
    public List<int> usable { get; } = [];

    /// <summary>In the order of capture.</summary>
    public List<LockedBase> locked { get; } = [];

    public bool IsLocked(int provinceId) => locked.Exists(one => one.provinceId == provinceId);

    public void Lose(int provinceId)
    {
        usable.Remove(provinceId);
        locked.RemoveAll(one => one.provinceId == provinceId);
    }

    public void CountDown()
    {
        for (var i = locked.Count - 1; i >= 0; i--)
        {
            locked[i] = locked[i] with { cooldown = locked[i].cooldown - 1 };
            if (locked[i].cooldown > 0)
                continue;
            usable.Add(locked[i].provinceId);
            locked.RemoveAt(i);
        }
    }
}
