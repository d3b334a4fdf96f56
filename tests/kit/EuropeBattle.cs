namespace MapRoom.Tests.Kit;

/// <summary>A battle on the true map with the true settings, without a window. Computer players play when it is told so.</summary>
public sealed class EuropeBattle : RulesBattle
{
    private static readonly ContentFolder Content = new(Folders.Content);

    public EuropeBattle(int userCountryId, int seed, string scenario = "Europe1939", bool withComputerPlayers = false, Action<SmallBattlePlan>? change = null)
        : base(CreatePlan(userCountryId, seed, scenario, withComputerPlayers, change), [new BakedMapAssets(Content), new SpriteArrays(Content), new ViewTemplates(Content, typeof(View).Assembly, typeof(GuiWidget).Assembly), new JsonAssets(Content)], new Bindings(BindMap))
    {
    }

    /// <summary>The computer players move until it is the user's turn again.</summary>
    public void LetOthersPlay()
    {
        Battle.userPlayer.FinishMoves();
        while (Battle.currentPlayer != Battle.userPlayer)
            RunFrames();
    }

    private static SmallBattlePlan CreatePlan(int userCountryId, int seed, string scenario, bool withComputerPlayers, Action<SmallBattlePlan>? change)
    {
        var plan = new SmallBattlePlan { Config = new SmallBattleConfig { selectedScenarioId = scenario, userCountryId = userCountryId }, Dice = new(seed) };
        if (withComputerPlayers)
            plan.Installers.AddRange([new Bindings(container => container.BindInstance(new Stub<IBattleHud>().Object)), new AiInstaller()]);
        change?.Invoke(plan);
        return plan;
    }

    private static void BindMap(ServiceContainer container)
    {
        var data = (MapData)new BakedMapAssets(Content).Read("map/europe/provinces", typeof(MapData))!;
        var map = new WorldMap("Europe", data);
        new MapConfigsInstaller(map, new MapZoomLevelsConfig([], MapViewCameraZoomLevel.X1View3D)).Install(container);
        container.BindInstance<IPortsProvider>(map.portsProvider);
        container.BindInstance<ILockedSeaRoutesProvider>(map.lockedSeaRoutesProvider);
    }
}
