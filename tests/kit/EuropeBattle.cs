namespace MapRoom.Tests.Kit;

/// <summary>A headless battle on the real map with the real settings. Computer players move only on request.</summary>
public sealed class EuropeBattle : RulesBattle
{
    private static readonly ContentFolder Content = new(Folders.Content);

    public EuropeBattle(
        int userCountryId, int seed, string scenario = "Europe1939", bool withComputerPlayers = false,
        Action<SmallBattlePlan>? change = null)
        : base(CreatePlan(userCountryId, seed, scenario, withComputerPlayers, change), CreateSources(), ReadMap())
    {
    }

    /// <summary>The computer players move until it is the user's turn again.</summary>
    public void LetOthersPlay()
    {
        Battle.userPlayer.FinishMoves();
        while (Battle.currentPlayer != Battle.userPlayer)
            RunFrames();
    }

    private static SmallBattlePlan CreatePlan(
        int userCountryId, int seed, string scenario, bool withComputerPlayers, Action<SmallBattlePlan>? change)
    {
        var plan = new SmallBattlePlan
        {
            Config = new SmallBattleConfig { selectedScenarioId = scenario, userCountryId = userCountryId },
            Dice = new(seed)
        };
        if (withComputerPlayers)
            plan.Layers |= BattleLayers.Computers;
        change?.Invoke(plan);
        return plan;
    }

    private static IAssetSource[] CreateSources() =>
    [
        new BakedMapAssets(Content), new SpriteArrays(Content),
        new ViewTemplates(Content, typeof(View).Assembly, typeof(GuiWidget).Assembly), new JsonAssets(Content),
    ];

    private static WorldMap ReadMap() =>
        new("Europe", (MapData)new BakedMapAssets(Content).Read("map/europe/provinces", typeof(MapData))!);
}
