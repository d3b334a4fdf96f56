/*
 * Checks the troops, income and flags that each scenario gives to the provinces on its map. The
 * private method sums the units by land, air and navy and yields the end of a sentence for each
 * broken rule, which the public one completes with the place; a province can break several rules.
 */
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>Do troops belong to a country, fit into their province, and stay on land or at sea?</summary>
public sealed class TroopsStandWhereTheyCan : IQuestion
{
    /// <summary>
    /// Holds for each of the three sums alone: 12 land and 12 air units together pass, 13 land
    /// units do not.
    /// </summary>
    private const int MostUnits = 12;

    public IEnumerable<string> FindFaults(Pack pack) =>
        from scenario in pack.Scenarios
        from province in scenario.Provinces
        where scenario.Map.Has(province.provinceId)
        from fault in FindFaults(province, scenario.Map.IsSea(province.provinceId))
        select $"{scenario.Place}: province {province.provinceId} {fault}";

    private static IEnumerable<string> FindFaults(ProvincePropertiesSettings it, bool isSea)
    {
        var land = it.infantryTotal + it.eliteTotal + it.motorizedTotal + it.tanksTotal + it.fieldArtilleryTotal + it.rocketArtilleryTotal;
        var (air, navy) = (it.fightersTotal + it.bombersTotal, it.submarinesTotal + it.destroyersTotal + it.cruisersTotal + it.battleshipsTotal);
        if (Math.Max(land, Math.Max(air, navy)) > MostUnits)
            yield return $"holds {land} land, {air} air and {navy} navy units, expected at most {MostUnits} of each";
        if (isSea ? land + air > 0 : navy > 0)
            yield return isSea ? "is a sea and cannot hold land or air units" : "is land and cannot hold ships";
        // Guerrilla is not named here, so its troops are not reported.
        if (it.initialCountryId is Scenario.Neutral or Scenario.Ocean && land + air + navy > 0)
            yield return "has troops but no country that they obey";
        // A sea must have an income of exactly 0; on land only a negative one is a fault.
        if (it.income < 0 || (isSea && it.income > 0))
            yield return $"has an income of {it.income}";
        if (isSea && (it.capital || it.key || it.port || it.dock || it.strategical || it.armed))
            yield return "is a sea and cannot be a capital, port, dock, base, fortress or key province";
    }
}
