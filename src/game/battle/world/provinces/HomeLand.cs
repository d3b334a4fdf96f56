namespace MapRoom.World;

public static class HomeLand
{
    /// <summary>The share of the land it began with that others hold now; conquests don't make up for it.</summary>
    public static float GetLostShareOfLand(this IProvincesRepository provinces, int countryId, IBattle battle)
    {
        var (all, lost) = (0, 0);
        foreach (var province in provinces.All())
        {
            if (province.isOcean || province.initialOwnerCountryId != countryId)
                continue;
            all++;
            lost += battle.GetProvinceOwnerId(province.id) == countryId ? 0 : 1;
        }
        return all == 0 ? 0 : (float)lost / all;
    }
}
