namespace MapRoom.Commands;

/// <summary>Hands out lost provinces, to each receiver as far as possible in pieces that touch what it already holds.</summary>
internal sealed class ProvincesDistribution(IBattle battle, int surrenderingCountryId, List<IProvince> lostProvinces)
{
    private readonly ProvincesComparer _provincesComparer = new(surrenderingCountryId);

    /// <summary>The ids in the order of choice.</summary>
    public IReadOnlyList<int> TakeFor(int receiverId, int amount)
    {
        var chosen = amount == lostProvinces.Count ? [.. lostProvinces] : Choose(receiverId, amount);
        lostProvinces.RemoveAll(chosen.Contains);
        return [.. chosen.Select(province => province.id)];
    }

    private List<IProvince> Choose(int receiverId, int amount)
    {
        var groups = MakeGroups(receiverId);
        var chosen = new List<IProvince>();
        while (chosen.Count < amount && groups.Count > 0)
        {
            var missing = amount - chosen.Count;
            if (groups[0].provincesCount < missing)
            {
                chosen.AddRange(groups[0].provinces);
                groups.RemoveAt(0);
                continue;
            }
            var best = groups.TakeWhile(group => group.provincesCount >= missing).Aggregate(GetBetter);
            chosen.AddRange(best.provincesCount == missing ? best.provinces : ChooseFrom(best, missing));
        }
        return chosen;
    }

    private List<ProvincesGroup> MakeGroups(int receiverId)
    {
        var left = new List<IProvince>(lostProvinces);
        var groups = new List<ProvincesGroup>();
        while (left.Count > 0)
            groups.Add(new ProvincesGroup(battle, surrenderingCountryId, receiverId, left));
        return [.. groups.OrderByDescending(group => group.provincesCount)];
    }

    private static ProvincesGroup GetBetter(ProvincesGroup kept, ProvincesGroup next)
    {
        if (kept.borderProvincesCount != next.borderProvincesCount)
            return kept.borderProvincesCount > next.borderProvincesCount ? kept : next;
        if (kept.hasCapital || next.hasCapital)
            return kept.hasCapital ? kept : next;
        return next.keyProvincesCount > kept.keyProvincesCount ? next : kept;
    }

    /// <summary>Grows from the receiver's border into the group, the most valuable neighbours first.</summary>
    private List<IProvince> ChooseFrom(ProvincesGroup group, int amount)
    {
        var chosen = group.GetFirstProvinces(amount);
        var candidates = new List<IProvince>();
        foreach (var province in chosen)
            AddNeighbours(province);
        while (chosen.Count < amount)
        {
            var next = candidates.Min(_provincesComparer)!;
            candidates.Remove(next);
            chosen.Add(next);
            AddNeighbours(next);
        }
        return chosen;

        void AddNeighbours(IProvince province)
        {
            foreach (var link in province.neighbours)
            {
                var neighbour = battle.GetProvinceBy(link.provinceId);
                if (group.Contains(neighbour) && !chosen.Contains(neighbour) && !candidates.Contains(neighbour))
                    candidates.Add(neighbour);
            }
        }
    }
}
