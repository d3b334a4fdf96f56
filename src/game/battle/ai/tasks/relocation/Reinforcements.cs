namespace MapRoom.Ai;

/// <summary>Picks units for one province after the other until the wanted superiority is reached.</summary>
internal sealed class Reinforcements(float foreignStrength, float ownStrength, float wantedSuperiority)
{
    private readonly List<(int ProvinceId, List<RelocatedUnit> Units)> _orders = [];
    private readonly HashSet<int> _selectedUnits = [];
    private float _ownStrength = ownStrength;

    /// <summary>In percent; NaN when neither side has any strength.</summary>
    public float superiority => 100 * _ownStrength / foreignStrength;

    public bool areWanted => superiority < wantedSuperiority;

    /// <summary>Takes from the front of the candidates.</summary>
    public void Add(int provinceId, int freeSlots, List<RelocatedUnit> candidates)
    {
        var units = new List<RelocatedUnit>();
        foreach (var candidate in candidates)
        {
            if (!areWanted || units.Count >= freeSlots)
                break;
            if (!_selectedUnits.Add(candidate.unit.id))
                continue;
            units.Add(candidate);
            _ownStrength += candidate.unit.strength;
        }
        if (units.Count > 0)
            _orders.Add((provinceId, units));
    }

    public void EnqueueIn(IUnitsRelocationOrder relocationOrder)
    {
        foreach (var (provinceId, units) in _orders)
            relocationOrder.EnqueueOrder(provinceId, units);
    }
}
