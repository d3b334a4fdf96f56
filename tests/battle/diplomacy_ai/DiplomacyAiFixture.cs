using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>
/// Countries 2 to 7 with the user as 2, the real relations model and a scripted calculator. By default all countries weigh 100, there
/// are no sympathies, and every roll succeeds.
/// </summary>
internal sealed class DiplomacyAiFixture
{
    /// <param name="start">Allies are joined by a plus, wars follow a semicolon: "2+3 4 5; 2-4".</param>
    public DiplomacyAiFixture(string start, params TruceParameters[] truces)
    {
        var relations = RelationsFixture.Read(start, truces);
        World = new RelationsFixture(new SmallBattleConfig(), relations);
        Assets["configs/relations/small"] = relations;
        Battle = new Stub<IBattle>().Do(nameof(IBattle.turnNumber), () => Turn).Object;
        Ranks = new Stub<IPlayersRankCounter>()
            .Do(nameof(IPlayersRankCounter.GetRankFor), (int id) => RankOf.GetValueOrDefault(id))
            .Do(nameof(IPlayersRankCounter.GetGegemonId), () => Find(PlayerRankType.Gegemon))
            .Do(nameof(IPlayersRankCounter.GetSubGegemonId), () => Find(PlayerRankType.SubGegemon))
            .Do(nameof(IPlayersRankCounter.GetGreatCountriesIds), () => RankOf.Keys.Where(id => RankOf[id] == PlayerRankType.GreatCountry))
            .Object;
        Calculator = new Stub<IDiplomacyAICalculator>()
            .Do(nameof(IDiplomacyAICalculator.gegemonId), Ranks.GetGegemonId)
            .Do(nameof(IDiplomacyAICalculator.subGegemonId), Ranks.GetSubGegemonId)
            .Do(nameof(IDiplomacyAICalculator.GetRatingFor), Rating)
            .Do(nameof(IDiplomacyAICalculator.GetAllianceRatingSumFor), (int id) => World.AlliesOf(id).Sum(Rating))
            .Do(nameof(IDiplomacyAICalculator.CalculateAcceptionFor), (int id, DiplomacyAction _) => Roll($"{id}"))
            .Do(nameof(IDiplomacyAICalculator.CheckAICountriesStartTruce), (int a, int b, int turns) => Roll($"{a}-{b} after {turns}"))
            .Do(nameof(IDiplomacyAICalculator.CheckAICountriesStartPeace), (int a, int b) => Roll($"{a}-{b} peace"));
        Luck = new Stub<IPositiveEventsRepository>().Do(nameof(IPositiveEventsRepository.TryActivateRandomPositiveEvent), Lucky.Add).Object;
    }

    public RelationsFixture World { get; }

    public ICountriesRelationsProvider Relations => World.Relations;

    public MemoryAssets Assets { get; } = new() { [DiplomacyConstantsConfig.Address] = SmallDiplomacy.Constants };

    public ScriptedRandom Dice { get; } = new();

    public IBattle Battle { get; }

    public IPlayersRankCounter Ranks { get; }

    public Stub<IDiplomacyAICalculator> Calculator { get; }

    public IPositiveEventsRepository Luck { get; }

    public int Turn { get; set; } = 1;

    public bool RollsSucceed { get; set; } = true;

    public Dictionary<int, float> RatingOf { get; } = [];

    public Dictionary<int, PlayerRankType> RankOf { get; } = [];

    public List<string> Rolls { get; } = [];

    /// <summary>The countries that were given a chance of a positive event.</summary>
    public List<int> Lucky { get; } = [];

    public static List<IDiplomacyAIOffer> OffersOf(IAIDiplomacyOfferCreateAction source)
    {
        var offers = new List<IDiplomacyAIOffer>();
        source.OnOfferCreated += offers.Add;
        return offers;
    }

    public void Load(Func<IAssetsContainer, IEnumerator> load)
    {
        var library = new AssetLibrary([Assets], blocksOnLoads: true);
        for (var loading = load(new AssetsContainer(library)); loading.MoveNext();)
            library.Update(0);
    }

    public void PlayUntil(int turn, params IBattleTurnStartAction[] actions)
    {
        while (Turn < turn)
        {
            Turn++;
            Array.ForEach(actions, action => action.Perform());
        }
    }

    private float Rating(int countryId) => RatingOf.GetValueOrDefault(countryId, 100);

    private int Find(PlayerRankType rank) => RankOf.Keys.FirstOrDefault(id => RankOf[id] == rank, -1);

    private bool Roll(string what)
    {
        Rolls.Add(what);
        return RollsSucceed;
    }
}
