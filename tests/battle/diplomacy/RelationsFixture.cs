using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>Countries 2 to 7 with the user as 2, and a log of every event that the relations model raises.</summary>
internal sealed class RelationsFixture
{
    private const int UserId = 2;

    private readonly Players _players =
        new([.. Enumerable.Range(UserId, 6).Select(id => new AiPlayer(new Country(id), new AnyProvince(), ""))]);

    /// <param name="start">Allies are joined by a plus, wars follow a semicolon: "2+3 4 5; 2-4".</param>
    public RelationsFixture(string start = "2 3 4 5 6 7", params TruceParameters[] truces)
        : this(new SmallBattleConfig(), Read(start, truces))
    {
    }

    public RelationsFixture(SmallBattleConfig config, StartCountriesRelationsConfig start)
    {
        Relations = new CountriesRelationsProvider(_players.userPlayer, config);
        Countdown = new TruceExpirationTurnStartAction(Relations);
        var assets = new AssetLibrary([new MemoryAssets { ["configs/relations/small"] = start }], blocksOnLoads: true);
        for (var loading = Relations.LoadData(new AssetsContainer(assets), _players); loading.MoveNext();)
            assets.Update(0);
        Listen();
    }

    public CountriesRelationsProvider Relations { get; }
    public TruceExpirationTurnStartAction Countdown { get; }
    public List<string> Events { get; } = [];

    public void Change(int country1, int country2, CountriesRelations relations, int turns = 0) =>
        Relations.ChangeRelations(country1, country2, relations, turns);

    public CountriesRelations Between(int country1, int country2, bool evenDestroyed = false) =>
        Relations.GetCountriesRelations(country1, country2, evenDestroyed);

    public IEnumerable<int> AlliesOf(int country) => Relations.GetAllianceWith(country).allianceParticipants;

    /// <summary>The country loses its last province, as often as it is called.</summary>
    public void Destroy(int country)
    {
        var player = _players.GetPlayerByCountryId(country)!;
        player.AddProvince(1);
        player.RemoveProvince(1);
    }

    private void Listen()
    {
        Relations.OnTruceStarted += truce => Events.Add($"truce {truce.countryId1}-{truce.countryId2}");
        Relations.OnTruceFinished += truce => Events.Add($"truce over {truce.countryId1}-{truce.countryId2}");
        Relations.OnWarStarted += (aggressor, victim) => Events.Add($"war {aggressor}-{victim}");
        Relations.OnWarFinished += (country1, country2) => Events.Add($"war over {country1}-{country2}");
        Relations.OnCountryBetrayed += (traitor, victim) => Events.Add($"betrayal {traitor}-{victim}");
        Relations.OnCountryLeftAlliance += (country, _) => Events.Add($"left {country}");
        Relations.OnCountryPlansToJoinAlliance += (member, newMember) => Events.Add($"joins {member}+{newMember}");
        Relations.OnCountryJoinedAlliance += (member, newMember) => Events.Add($"joined {member}+{newMember}");
        Relations.OnTransferEnemies += (_, former, enemy) =>
            Events.Add($"enemy {enemy.allianceParticipants[0]} of {former.allianceParticipants[0]}");
        Relations.OnCountryDestroyed += country => Events.Add($"destroyed {country}");
        Countdown.OnTruceExpired += (country1, country2) => Events.Add($"expired {country1}-{country2}");
    }

    public static StartCountriesRelationsConfig Read(string start, params TruceParameters[] truces)
    {
        var parts = start.Split(';');
        var alliances = parts[0].Split(' ').Select(members => members.Split('+').Select(Id).ToArray()).ToList();
        var wars = parts.Skip(1)
            .Select(war => war.Split('-').Select(Id).Select(id => alliances.FindIndex(alliance => alliance.Contains(id))).ToArray());
        return new StartCountriesRelationsConfig([.. alliances.Select(members => new AllianceParameters(members))],
            [.. wars.Select(sides => new WarParameters(sides[0], sides[1]))], truces);
    }

    private static int Id(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    private sealed class Country(int id) : ICountry
    {
        public int id { get; } = id;
        public string nameLocalizationId => localizedName;
        public string localizedName => $"Country {id}";
        public Rgba provincesColor => default;
        public TroopsSetType troopsSet => default;
        public Sprite? GetFlag(CountryFlag flag) => null;
        public int scienceLevel => 0;
    }

    private sealed class AnyProvince : IProvincesFiltersFactory, IProvincesFilter
    {
        public IProvincesFilter Create(string filterId) => this;
        public bool IsProvinceFits(int provinceId) => true;
    }

    private sealed class Players(IPlayer[] players) : IPlayersRepository
    {
        public int playersTotal => players.Length;
        public int playersTotalWithGuerrilla => players.Length;
        public IPlayer GetPlayerAt(int playerIndex) => players[playerIndex];
        public IPlayer? GetPlayerByCountryId(int countryId) => players.FirstOrDefault(player => player.country.id == countryId);
        public IPlayer userPlayer => players[0];
        public void PreparePlayersForNewTurn()
        {
        }
    }
}
