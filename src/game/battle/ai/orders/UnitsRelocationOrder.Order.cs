namespace MapRoom.Ai;

public sealed partial class UnitsRelocationOrder
{
    /// <summary>Units on their way to one province, each with the province where it stands now.</summary>
    private sealed class Order(int destinationProvinceId, List<RelocatedUnit> units) : BaseObject
    {
        public int destinationProvinceId { get; } = destinationProvinceId;

        public int unitsTotal => units.Count;

        /// <summary>A new list, in the order of the units.</summary>
        public List<int> GetSourceProvinces()
        {
            var provinces = new List<int>();
            foreach (var record in units)
                if (!provinces.Contains(record.provinceId))
                    provinces.Add(record.provinceId);
            return provinces;
        }

        public List<IPlayerArmyTroopsUnit> GetUnitsFrom(int provinceId)
        {
            var found = new List<IPlayerArmyTroopsUnit>();
            foreach (var record in units)
                if (record.provinceId == provinceId)
                    found.Add(record.unit);
            return found;
        }

        public void RemoveUnitsFrom(int provinceId) => units.RemoveAll(record => record.provinceId == provinceId);

        public void RemoveUnitsWhere(Predicate<RelocatedUnit> condition) => units.RemoveAll(condition);

        public void ReplaceProvince(int provinceId, int newProvinceId)
        {
            for (var i = 0; i < units.Count; i++)
                if (units[i].provinceId == provinceId)
                    units[i] = units[i] with { provinceId = newProvinceId };
        }

        public void Clear() => units.Clear();
    }
}
