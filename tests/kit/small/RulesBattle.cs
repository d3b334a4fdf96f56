namespace MapRoom.Tests.Kit;

/// <summary>A headless battle with the real rules, on any map and settings.</summary>
public abstract class RulesBattle : IDisposable
{
    private static readonly MapZoomLevelsConfig NoZoomLevels = new([], MapViewCameraZoomLevel.X1View3D);

    private readonly ServiceContainer _services = new();
    private readonly AssetLibrary _assets;
    private readonly Stage _stage;
    private readonly SceneLoader _scenes;
    private readonly Scene _scene;
    private readonly LoggedErrors _errors = new();
    private readonly bool _mayFail;
    private Exception? _failure;

    private protected RulesBattle(SmallBattlePlan plan, IAssetSource[] assets, WorldMap map)
    {
        _mayFail = plan.MayFail;
        _assets = new AssetLibrary(assets, blocksOnLoads: true);
        _stage = new Stage(_services);
        _stage.Guard.Failed += error => _failure ??= error;
        SmallBattleServices.Bind(_services, plan, _stage, _assets, Dialogs);
        InstalledScene[] definitions =
        [
            new("common", buildsOn: null, [new CommonServices()]),
            new("battle", "common", [.. BattleInstallers.Of(plan.Layers, map, NoZoomLevels), .. plan.Installers]),
        ];
        _scenes = new SceneLoader(_stage, () => definitions);
        plan.Dice.IsPaused = true;
        Load("common");
        _scene = Load("battle");
        plan.Dice.IsPaused = false;
    }

    public Dialogs Dialogs { get; } = new();

    public IReadOnlyList<string> Errors => _errors.All;

    public IBattle Battle => Get<IBattle>();

    public T Get<T>() => _scene.Services.Resolve<T>();

    public IPlayer PlayerOf(int countryId) => Battle.GetPlayer(countryId)!;

    /// <summary>The units of the province's owner there.</summary>
    public IReadOnlyList<IPlayerArmyTroopsUnit> UnitsAt(int provinceId)
    {
        var units = new List<IPlayerArmyTroopsUnit>();
        if (Battle.GetProvinceTroops(provinceId) is { } troops)
            foreach (var branch in TroopsBranches.All)
                for (var i = 0; i < troops.GetUnitsTotal(branch); i++)
                    units.Add(troops.GetUnitAt(i, branch));
        return units;
    }

    /// <summary>Everybody passes until the user is to move again.</summary>
    public void EndTurn()
    {
        do
            Battle.currentPlayer.FinishMoves();
        while (Battle.currentPlayer != Battle.userPlayer);
        FailOnErrors();
    }

    public void RunFrames(int count = 1)
    {
        for (; count > 0; count--)
        {
            _assets.Update(0);
            _stage.Update(1 / 60f);
            _stage.FinishFrame();
            if (_failure != null)
                throw new InvalidOperationException("The battle failed", _failure);
            FailOnErrors();
        }
    }

    public void Dispose()
    {
        _scenes.UnloadAll();
        _services.Dispose();
        _errors.Dispose();
        FailOnErrors();
    }

    private void FailOnErrors()
    {
        if (!_mayFail && _failure == null)
            _errors.FailOnAny();
    }

    private Scene Load(string address)
    {
        var load = _scenes.Load(address);
        RunUntil(() => load.Scene != null);
        var isActive = false;
        _services.Resolve<IGameRegimeActivator>().ActivateRegime(new NoProgress(), 1, () => isActive = true);
        RunUntil(() => isActive);
        return load.Scene!;
    }

    private void RunUntil(Func<bool> condition)
    {
        for (var frame = 0; !condition(); frame++)
        {
            if (frame > 1000)
                throw new TimeoutException("The battle did not finish loading");
            RunFrames();
        }
    }
}
