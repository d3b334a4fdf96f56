using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>
/// The map is a row of provinces. The Blues surrender those marked o, their capital C and their key provinces K; R is the Reds',
/// a blank somebody else's. Of seven provinces the Reds are due four, marked x.
/// </summary>
public sealed class ProvinceAllocationTests
{
    [Theory]
    [InlineData("ooo Roo oC", "xxx Rxo oC")] // the largest group, then a border before a capital
    [InlineData("ooo Co oK", "xxx xo oK")] // a capital before a key province, on either side
    [InlineData("ooo oK Co", "xxx oK xo")]
    [InlineData("ooo Ko oo", "xxx xo oo")]
    [InlineData("ooo oo Ko", "xxx oo xo")]
    [InlineData("Rooo CKKo", "Rooo xxxx")] // one piece that is large enough before one at the border
    [InlineData("oooCKKK", "oooxxxx")] // grows towards what is worth most
    public void A_share_comes_in_the_best_pieces(string map, string taken)
    {
        var handler = new ProvinceAllocationHandler(CreateBattle(map), new Stub<IPlayersRepository>().Object, CreateRatings(), CreateWar());

        var toReds = handler.Allocate(CreateBlues(map))!.allocatedProvincesPerCountry[Nation.Red];

        Assert.Equal(taken, string.Concat(map.Select((sign, id) => toReds.Contains(id) ? 'x' : sign)));
    }

    private static int GetOwner(char sign) => sign switch { 'R' => Nation.Red, ' ' => Nation.Neutral, _ => Nation.Blue };

    private static IBattle CreateBattle(string map)
    {
        IProvince[] provinces = [.. map.Select((_, id) => CreateProvince(map, id))];
        return new Stub<IBattle>()
            .Do(nameof(IBattle.GetProvinceBy), (int id) => provinces[id])
            .Do(nameof(IBattle.GetProvinceOwnerId), (int id) => GetOwner(map[id]))
            .With(nameof(IBattle.GetPlayer), new Stub<IPlayer>().Object).Object;
    }

    private static IProvince CreateProvince(string map, int id) => new Stub<IProvince>()
        .With(nameof(IProvince.id), id)
        .With(nameof(IProvince.initialOwnerCountryId), GetOwner(map[id]))
        .With(nameof(IProvince.isCapital), map[id] == 'C')
        .With(nameof(IProvince.isKey), map[id] == 'K')
        .With(nameof(IProvince.neighbours),
            Enumerable.Range(0, map.Length).Where(other => Math.Abs(other - id) == 1).Select(CreateLink).ToArray()).Object;

    private static IProvinceNeighbour CreateLink(int id) =>
        new Stub<IProvinceNeighbour>().With(nameof(IProvinceNeighbour.provinceId), id).Object;

    private static IPlayer CreateBlues(string map)
    {
        int[] provinces = [.. Enumerable.Range(0, map.Length).Where(id => GetOwner(map[id]) == Nation.Blue)];
        return new Stub<IPlayer>()
            .With(nameof(IPlayer.country), new Stub<ICountry>().With(nameof(ICountry.id), Nation.Blue).Object)
            .With(nameof(IPlayer.provincesTotal), provinces.Length)
            .Do(nameof(IPlayer.GetProvinceAt), (int index) => provinces[index]).Object;
    }

    private static IPlayersRatingCounter CreateRatings() =>
        new Stub<IPlayersRatingCounter>()
            .Do(nameof(IPlayersRatingCounter.GetRatingFor), (int countryId) => countryId == Nation.Red ? 4f : 3f).Object;

    private static ICountriesRelationsProvider CreateWar()
    {
        var blues = new Alliance(Alliance.LoneIndex, Nation.Blue);
        blues.AddEnemy(new Alliance(0, [Nation.Red, Nation.Green]));
        return new Stub<ICountriesRelationsProvider>().With(nameof(ICountriesRelationsProvider.GetAllianceWith), blues).Object;
    }
}
