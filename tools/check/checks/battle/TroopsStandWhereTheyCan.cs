namespace MapRoom.ContentCheck;

/// <summary>Do troops belong to a country, fit into their province, and stay on land or at sea?</summary>
public sealed class TroopsStandWhereTheyCan : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        foreach (var scenario in pack.Scenarios)
            foreach (var province in scenario.Provinces)
            {
                var here = faults.In(scenario.Address).At($"province {province.provinceId}");
                Check(province, scenario.Map.Seas.Contains(province.provinceId), here);
            }
    }

    private static void Check(ProvincePropertiesSettings it, bool isSea, Faults faults)
    {
        var (land, air, navy) = (Count(it, TroopsBranch.Land), Count(it, TroopsBranch.Air), Count(it, TroopsBranch.Navy));
        var hasOwner = it.initialCountryId is not Scenario.Neutral and not Scenario.Ocean;
        faults.Expect(Math.Max(land, Math.Max(air, navy)) <= PlayerArmy.MAX_UNITS_IN_DIVISION,
            $"holds {land} land, {air} air and {navy} navy units, expected at most {PlayerArmy.MAX_UNITS_IN_DIVISION} of each");
        faults.Expect(isSea || navy == 0, "is land and cannot hold ships");
        faults.Expect(!isSea || land + air == 0, "is a sea and cannot hold land or air units");
        faults.Expect(hasOwner || land + air + navy == 0, "has troops but no country that they obey");
        faults.Expect(it.income >= 0 && (!isSea || it.income == 0), $"has an income of {it.income}");
        faults.Expect(!isSea || !HasLandSign(it), "is a sea and cannot be a capital, port, dock, base, fortress or key province");
    }

    private static int Count(ProvincePropertiesSettings it, TroopsBranch branch) =>
        Enum.GetValues<TroopsUnitType>().Where(type => TroopsBranches.Of(type) == branch).Sum(it.GetUnitsTotal);

    private static bool HasLandSign(ProvincePropertiesSettings it) =>
        it.capital || it.key || it.port || it.dock || it.strategical || it.armed;
}
