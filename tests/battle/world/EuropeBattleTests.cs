using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Tests.Battle;

/// <summary>The whole game with its real content; the computer leads everybody but the United Kingdom.</summary>
[Collection("Screens")]
public sealed class EuropeBattleTests : IDisposable
{
    private readonly string _folder = Folders.NewTemporary();

    [Fact]
    public void Turns_pay_everybody_and_weigh_all_countries_anew()
    {
        using var game = new EuropeBattle(EuropeNation.France, seed: 1); // computer players pass here, so they spend nothing
        var repository = game.Get<IPlayersRepository>();
        var players = Enumerable.Range(0, repository.playersTotal).Select(repository.GetPlayerAt).ToArray();
        var before = players.ToDictionary(player => player, player => player.availableResources);
        var paid = new HashSet<IPlayer>();
        foreach (var player in players)
            player.OnResourcesAmountChanged += () => _ = player.availableResources > before[player] && paid.Add(player);
        var ratingsUpdates = 0;
        game.Get<IPlayersRatingCounter>().OnRatingsUpdated += () => ratingsUpdates++;

        game.EndTurn();

        Assert.Equal(players.Length, paid.Count);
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
            game.EndTurn();
        game.Pass(0.1f);
        store.Close();
        File.Copy(file, file + ".killed");
        var saved = StateOf(game);
        Assert.InRange(game.Get<IBattleProgressStorage>().GetProgress()!.Length, 10_000, 300_000);

        using var next = new TestedGame(new Store(new StoreFile(file + ".killed")));
        next.WaitUntil(() => next.IsInBattle, "the battle has loaded");

        Assert.Empty(StateOf(next).Where(chunk => chunk.Value != saved[chunk.Key]).Select(chunk => chunk.Key));
        next.WaitForBattle();
        next.EndTurn();
        Assert.Equal(5, next.Get<IBattle>().turnNumber);
    }

    [Fact]
    public void A_damaged_battle_is_explained_and_played_from_its_beginning()
    {
        var store = new Store();
        using (var game = Begin(store))
            game.EndTurn();
        store.GetBytes("__LBPS")![500] ^= 1;

        using var next = new TestedGame(store) { MayFail = true };
        next.WaitForWindow("MessageDialog");
        next.Click("MessageDialog/close");
        next.WaitUntil(() => next.Get<LoadingController>().isLoading, "the battle loads again");
        next.WaitForBattle();

        Assert.Single(next.Errors);
        Assert.Equal(1, next.Get<IBattle>().turnNumber);
        next.EndTurn();
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    private static TestedGame Begin(Store store)
    {
        store.Set(SplashScreen.GDPR_ACCEPTED_KEY, true);
        new BattleProgressStorage(store, new Stub<IProfile>().Object)
            .SaveBattleConfig("Europe", "Europe1939", UnitedKingdom, taskIndex: 0, bonusIndex: -1);
        var game = new TestedGame(store);
        game.WaitForBattle();
        return game;
    }

    private static Dictionary<string, string> StateOf(TestedGame game) => game.Get<IReadOnlyList<IBattleProgressChunk>>()
        .ToDictionary(chunk => chunk.progressChunkId, chunk => Convert.ToHexString(chunk.GetInternalProgressChunkState()));
}
