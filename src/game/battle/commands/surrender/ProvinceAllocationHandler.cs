using MapRoom.Diplomacy;

namespace MapRoom.Commands;

/// <summary>Divides the land of a surrendering country among its enemies, by their ratings and in connected pieces.</summary>
public sealed class ProvinceAllocationHandler(
    IBattle battle,
    IPlayersRepository playersRepository,
    IPlayersRatingCounter ratingCounter,
    ICountriesRelationsProvider relationsProvider) : BaseObject, IProvinceAllocationHandler
{
    public IProvinceAllocationResult? Allocate(IPlayer surrenderingCountry)
    {
        var receivers = GetReceivers(surrenderingCountry.country.id);
        if (receivers.Count == 0)
            return null;
        var (land, water) = SplitProvinces(surrenderingCountry);
        foreach (var provinceId in water)
            battle.SetWaterProvinceNeutral(provinceId);
        var distribution = new ProvincesDistribution(battle, surrenderingCountry.country.id, land);
        var allocated = new OrderedDictionary<int, IReadOnlyList<int>>();
        foreach (var (countryId, share) in GetShares(receivers, land.Count))
            allocated.Add(countryId, distribution.TakeFor(countryId, share));
        return new ProvinceAllocationResult(water, allocated);
    }

    private List<int> GetReceivers(int surrenderingCountryId)
    {
        var enemies = relationsProvider.GetAllianceWith(surrenderingCountryId).allianceEnemies
            .SelectMany(alliance => alliance.allianceParticipants)
            .Where(IsInBattle)
            .ToList();
        return enemies.Count > 0 ? enemies : GetBestRatedOthers(surrenderingCountryId);
    }

    private bool IsInBattle(int countryId) => battle.GetPlayer(countryId) is { isDestroyed: false };

    /// <summary>One country, or none when the surrendering one is the last.</summary>
    private List<int> GetBestRatedOthers(int surrenderingCountryId) =>
        [.. Enumerable.Range(0, playersRepository.playersTotal)
            .Select(index => playersRepository.GetPlayerAt(index).country.id)
            .Where(countryId => countryId != surrenderingCountryId && IsInBattle(countryId))
            .OrderByDescending(ratingCounter.GetRatingFor)
            .Take(1)];

    /// <summary>The provinces acquired last come first.</summary>
    private (List<IProvince> land, List<int> water) SplitProvinces(IPlayer player)
    {
        var land = new List<IProvince>();
        var water = new List<int>();
        for (var i = player.provincesTotal - 1; i >= 0; i--)
        {
            var province = battle.GetProvinceBy(player.GetProvinceAt(i));
            if (province.isOcean)
                water.Add(province.id);
            else
                land.Add(province);
        }
        return (land, water);
    }

    private OrderedDictionary<int, int> GetShares(List<int> receivers, int provincesTotal)
    {
        var shares = new OrderedDictionary<int, int>();
        var totalRating = receivers.Sum(countryId => (double)ratingCounter.GetRatingFor(countryId));
        var provincesLeft = provincesTotal;
        foreach (var countryId in receivers.OrderByDescending(ratingCounter.GetRatingFor))
        {
            var share = Math.Min(provincesLeft, GetShare(ratingCounter.GetRatingFor(countryId), totalRating, provincesTotal));
            if (share == 0)
                break;
            shares.Add(countryId, share);
            provincesLeft -= share;
        }
        if (provincesLeft > 0)
            shares[receivers[0]] = shares.GetValueOrDefault(receivers[0]) + provincesLeft;
        return shares;
    }

    /// <summary>A share just below a whole number counts as that number.</summary>
    private static int GetShare(float rating, double totalRating, int provincesTotal) =>
        totalRating > 0 ? (int)Math.Round(rating / totalRating * provincesTotal, 1, MidpointRounding.AwayFromZero) : 0;
}
