using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Tests.Battle;

/// <summary>The real battle in the nearest level, with air strikes and attacks whose replay is skipped at random moments.</summary>
[Collection("Screens")]
public sealed class AirWarTests : IDisposable
{
    private const int Turns = 4;

    private readonly TestedGame _game = new(battle: new BattleStart("Europe1939", Germany));
    private readonly EngineRandom _dice = new(1);
    private int _mostPlanes;

    private IBattle Battle => _game.Get<IBattle>();

    [Fact]
    public void Skipping_leaves_no_plane_in_the_air_and_no_marker_that_differs_from_the_battle()
    {
        _game.WaitForBattle();
        _game.Get<IEndGameTracker>().SetGoals(new EndlessGoal(), new EndlessGoal());
        _game.Get<IMapViewCamera>().SetZoomLevel(MapViewCameraZoomLevel.X1View3D, adjustedCallback: null);
        _game.Pass(5);
        for (var turn = 1; turn <= Turns; turn++)
        {
            GiveOrders();
            Watch();
            _game.Get<IBattleCommandsQueue>().ApplyCommands();
            Watch();
            AssertMapIsTrue();
            Battle.userPlayer.FinishMoves();
            _game.WaitUntil(() => Battle.turnNumber > turn, "the others have moved");
            Watch();
            AssertMapIsTrue();
        }
        Assert.InRange(_mostPlanes, 3, 100);
    }

    public void Dispose() => _game.Dispose();

    private void GiveOrders()
    {
        var battle = Battle;
        var mover = _game.Get<IUserTroopsMover>();
        foreach (var source in battle.userPlayer.army.troopsProvinces.ToArray())
            if (mover.CanAddMoveFrom(source, TroopsBranch.Air))
                Order(BattleCommandType.Blow, source, TroopsBranch.Air,
                    battle.GetProvincesWithinRange(source, FindUnits(source, TroopsBranch.Air).Min(unit => unit.range)));
            else if (mover.CanAddMoveFrom(source, TroopsBranch.Land)
                && !FindUnits(source, TroopsBranch.Land).Exists(unit => unit.IsArtillery()))
                Order(BattleCommandType.Attack, source, TroopsBranch.Land,
                    battle.GetProvinceNeighbours(source).Select(link => link.provinceId));
    }

    private void Order(BattleCommandType type, int source, TroopsBranch branch, IEnumerable<int> reached)
    {
        int[] targets = [.. reached.Where(target => Battle.AreInEnemiesRelations(Battle.GetProvinceOwnerId(target), Germany)
            && Battle.GetProvinceTroops(target) is { empty: false, mainBranch: TroopsBranch.Land })];
        if (targets.Length == 0)
            return;
        var queue = _game.Get<IBattleCommandsQueue>();
        queue.AddCommand(new BattleCommand(type, Battle, source, targets[_dice.Between(0, targets.Length)], FindUnits(source, branch)));
        if (_dice.Between(0, 6) != 0)
            return;
        Watch();
        queue.CancelCommandsFrom(source);
    }

    private List<IPlayerArmyTroopsUnit> FindUnits(int province, TroopsBranch branch) =>
        Battle.GetProvinceTroops(province)!.GetIdleUnits(branch);

    private void Watch()
    {
        var panel = _game.Get<ISkipMoviesClipPanel>();
        var figures = _game.Get<TroopsUnits3DModelsBuffer>();
        _game.WaitUntil(() =>
        {
            _mostPlanes = Math.Max(_mostPlanes, figures.modelsInUse.Count(figure => figure.isFlying));
            if (panel.visible && _dice.Between(0, 90) == 0)
                _game.Get<IPendingMovieClipsSequence>().SkipAnimations();
            return !_game.PutAwayWindow() && _game.CanUserMove();
        }, "the replay is over", seconds: 600);
    }

    private void AssertMapIsTrue()
    {
        _game.WaitUntil(() => _game.Get<TroopsUnits3DModelsBuffer>().modelsInUse.Count == 0, "all planes are down");
        var troops = _game.Get<IProvinceTroopsInfoProvider>().GetProvincesTroopsInfo();
        Assert.All(_game.Get<BattleWorldView>().troopsItems, item =>
        {
            var units = troops.GetValueOrDefault(item.provinceId)?.unitsAbsoluteAmount ?? 0;
            Assert.Equal((item.provinceId, units > 0), (item.provinceId, item.Node.IsActive && item.model is { isAway: false }));
            if (units > 0 && item.infoPanel.amount is { } shown)
                Assert.Equal((item.provinceId, units), (item.provinceId, shown));
        });
    }
}
