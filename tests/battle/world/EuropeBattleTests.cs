using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Tests.Battle;

/// <summary>The whole game with its true content; the computer leads everybody but the United Kingdom.</summary>
[Collection("Screens")]
public sealed class EuropeBattleTests : IDisposable
{
    private readonly string _folder = Folders.NewTemporary();

    [Fact]
    public void Turns_pay_everybody_and_weigh_all_countries_anew()
    {
        using var game = Begin(new Store());
        var players = game.Get<IPlayersRepository>();
        var resources = ResourcesOf(players);
        var ratingsUpdates = 0;
        game.Get<IPlayersRatingCounter>().OnRatingsUpdated += () => ratingsUpdates++;

        EndTurn(game);

        var counter = game.Get<IPlayersTurnIncomeCounter>();
        var incomes = Enumerable.Range(0, players.playersTotal).Select(index => counter.GetTurnIncomeFor(players.GetPlayerAt(index)));
        Assert.Equal(resources.Zip(incomes, (before, income) => before + income), ResourcesOf(players));
        Assert.Equal(1, ratingsUpdates);
    }

    [Fact]
    public void The_first_battle_has_the_music_of_its_country()
    {
        using var game = Begin(new Store());

        Assert.Equal("grey_channel.ogg", game.Get<Jukebox>().CurrentSong);
    }

    [Fact]
    public void A_killed_game_goes_on_where_it_was()
    {
        var file = Path.Combine(_folder, "store");
        var store = new Store(new StoreFile(file));
        using var game = Begin(store);
        for (var turn = 0; turn < 3; turn++)
            EndTurn(game);
        game.Pass(0.1f);
        store.Close();
        File.Copy(file, file + ".killed");
        var saved = StateOf(game);
        Assert.InRange(game.Get<IBattleProgressStorage>().GetProgress()!.Length, 10_000, 300_000);

        using var next = new TestedGame(new Store(new StoreFile(file + ".killed")));
        WaitForBattle(next);

        Assert.Equal(saved, StateOf(next));
        EndTurn(next);
        Assert.Equal(5, next.Get<IBattle>().turnNumber);
    }

    [Fact]
    public void A_damaged_battle_is_explained_and_played_from_its_beginning()
    {
        var store = new Store();
        using (var game = Begin(store))
            EndTurn(game);
        store.GetBytes("__LBPS")![500] ^= 1;

        using var next = new TestedGame(store) { MayFail = true };
        next.WaitForWindow("MessageDialog");
        next.Click("MessageDialog/close");
        next.WaitUntil(() => next.Get<LoadingController>().isLoading, "the battle loads again");
        WaitForBattle(next);

        Assert.Single(next.Errors);
        Assert.Equal(1, next.Get<IBattle>().turnNumber);
        EndTurn(next);
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    private static TestedGame Begin(Store store)
    {
        store.Set(SplashScreen.GDPR_ACCEPTED_KEY, true);
        new BattleProgressStorage(store, new Stub<IProfile>().Object)
            .SaveBattleConfig("Europe", "Europe1939", UnitedKingdom, taskIndex: 0, bonusIndex: -1);
        var game = new TestedGame(store);
        WaitForBattle(game);
        return game;
    }

    private static void WaitForBattle(TestedGame game) => game.WaitForWindow("BattleHudWidget");

    private static void EndTurn(TestedGame game)
    {
        var battle = game.Get<IBattle>();
        var turn = battle.turnNumber;
        battle.userPlayer.FinishMoves();
        game.WaitUntil(() => battle.turnNumber > turn, $"turn {turn} ends", seconds: 300);
    }

    private static int[] ResourcesOf(IPlayersRepository players) =>
        [.. Enumerable.Range(0, players.playersTotal).Select(index => players.GetPlayerAt(index).availableResources)];

    private static Dictionary<string, string> StateOf(TestedGame game) => game.Get<IReadOnlyList<IBattleProgressChunk>>()
        .ToDictionary(chunk => chunk.progressChunkId, chunk => Convert.ToHexString(chunk.GetInternalProgressChunkState()));
}
