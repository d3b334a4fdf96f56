/*
 * Runs whole games over one Store that outlives them, so disposing a game and building another
 * over the same Store plays a restart. PlayAndSave prepares the saved battle: it plays rounds,
 * leaves one march order in the queue, saves the chunks and disposes its game. The tests then load
 * again, or go to the menu, and compare services, bytes or errors. A game has to pass through
 * Load, or wait for a dialog, before its services are asked for.
 */
using System.Runtime.CompilerServices;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>What must hold for every service of the real battle, whoever adds it.</summary>
[Collection("Screens")]
public sealed class WholeBattleTests
{
    /// <summary>
    /// The stored battle lies under ProgressKey as one blob of chunks. The damage test removes the
    /// value under FingerprintKey, so no fingerprint of the unchanged bytes stays beside the
    /// changed ones.
    /// </summary>
    private const string ProgressKey = "__LBPS", FingerprintKey = "__LBPF";

    /// <summary>The United Kingdom must hold out for forty turns.</summary>
    private static readonly BattleStart LongMission = new("Europe1939", EuropeNation.UnitedKingdom, missionIndex: 2);

    /// <summary>
    /// The test framework builds a new instance for each test, so games share this store within one
    /// test but not between tests.
    /// </summary>
    private readonly Store _store = new();

    /// <summary>
    /// The consent has to be in the store before the first game is built over it.
    /// </summary>
    public WholeBattleTests() => _store.Set(SplashScreen.GDPR_ACCEPTED_KEY, true);

    [Fact]
    public void Every_chunk_has_the_same_bytes_after_a_restart_in_the_middle_of_a_turn()
    {
        PlayAndSave(turns: 12);
        // Read before the second game starts, so the comparison keeps the first game's bytes even
        // if the second one saves again.
        var saved = BattleProgressBlob.Read(_store.GetBytes(ProgressKey)!);

        using var game = Load(new TestedGame(_store));

        var chunks = game.Get<IReadOnlyList<IBattleProgressChunk>>().ToDictionary(chunk => chunk.progressChunkId);
        // Selecting the ids makes a failure list the chunks that differ. A saved id without a
        // service in the new game fails too, since the dictionary lookup throws.
        Assert.Empty(saved.Where(chunk => !chunks[chunk.Id].GetInternalProgressChunkState().SequenceEqual(chunk.State))
            .Select(chunk => chunk.Id));
        // The single order is the march from PlayAndSave, which shows that the turn was restored
        // half played.
        Assert.Equal(1, game.Get<IBattleCommandsQueue>().commandsTotal);
    }

    [Fact]
    public void Spent_diplomacy_points_do_not_come_back_with_a_restart()
    {
        using (var game = Load(new TestedGame(_store, battle: LongMission)))
        {
            game.Pass(1);
            // SaveBattleChunks is not called here, so the spent points must reach the store
            // through the change itself, the short pass or the disposal.
            game.Get<IUserDiplomacyPointsProvider>().currentDiplomacyPoints = 1;
            game.Pass(0.1f);
        }

        // Without a battle argument the game has only the store to tell it what to load.
        using var restarted = Load(new TestedGame(_store));

        Assert.Equal(1, restarted.Get<IUserDiplomacyPointsProvider>().currentDiplomacyPoints);
    }

    [Fact]
    public void No_service_of_a_battle_is_alive_in_the_menu()
    {
        using var game = Load(new TestedGame(_store, battle: LongMission));
        PlayRounds(game, 2);
        var services = WatchServices(game);
        // The camera move lasts 60 seconds and is still under way when the menu loads, so an
        // unfinished animation must let go of the battle as well.
        StartLongFlight(game);

        game.Get<IGame>().LoadRegime(RegimeIds.Meta);
        game.WaitUntil(() => !game.Get<LoadingController>().isLoading, "the menu has loaded");
        game.Pass(2);
        GC.Collect();

        // A collected service has a null target and OfType drops it, so the names of services
        // still alive are what a failure prints.
        Assert.Empty(services.Select(service => service.Target?.GetType().Name).OfType<string>());
    }

    [Fact]
    public void A_chunk_that_fails_in_the_middle_of_a_restore_costs_the_battle_and_nothing_else()
    {
        PlayAndSave(turns: 2);
        _store.Remove(FingerprintKey);
        // Only the "players" chunk is cut to its first half, for example 100 bytes to 50, so
        // reading it breaks off while other chunks are whole.
        _store.Set(ProgressKey, SavedBattle.ChangeChunk(_store.GetBytes(ProgressKey)!, "players", chunk => chunk[..(chunk.Length / 2)]));

        using var game = new TestedGame(_store) { MayFail = true };
        game.WaitForWindow(nameof(MessageDialog));
        game.Pass(1);
        Assert.Contains(Wording.Of("battle/ID_SAVED_BATTLE_DAMAGED"), game.TextsOf(nameof(MessageDialog)));
        game.Click("MessageDialog/close");
        Load(game);

        // Two rounds had been played before the save, so turn 1 means a battle begun anew.
        Assert.Equal(1, game.Get<IBattle>().turnNumber);
        Assert.Contains("restoring the stored battle", Assert.Single(game.Errors), StringComparison.Ordinal);
    }

    private static TestedGame Load(TestedGame game)
    {
        // The same game is returned, so callers can build, load and own it in one using statement.
        game.WaitUntil(() => !game.Get<LoadingController>().isLoading, "the battle has loaded");
        return game;
    }

    private void PlayAndSave(int turns)
    {
        using var game = Load(new TestedGame(_store, battle: LongMission));
        PlayRounds(game, turns);
        OrderMarch(game.Get<IBattle>(), game.Get<IBattleCommandsQueue>());
        // The order has to be queued before the save, or the blob would hold an empty queue.
        game.Get<IBattleProgressFile>().SaveBattleChunks();
        game.Pass(0.1f);
    }

    [MethodImpl(MethodImplOptions.NoInlining)] // or its locals could keep the battle alive
    private static void PlayRounds(TestedGame game, int rounds)
    {
        var battle = game.Get<IBattle>();
        for (; rounds > 0; rounds--)
        {
            battle.userPlayer.FinishMoves();
            game.WaitUntil(() => battle.currentPlayer == battle.userPlayer, "all computer players have moved");
        }
    }

    private static void OrderMarch(IBattle battle, IBattleCommandsQueue queue)
    {
        // Takes the first idle land unit that has a neighbouring province of the same player on
        // land, so the march needs neither a fight nor a ship. First throws if there is no such
        // unit.
        var (source, destination, unit) = (
            from province in battle.userPlayer.army.troopsProvinces
            from idle in battle.GetProvinceTroops(province)!.GetIdleUnits(TroopsBranch.Land)
            from link in battle.GetProvinceNeighbours(province)
            where battle.IsUserProvince(link.provinceId) && !battle.IsWaterProvince(link.provinceId)
            select (province, link.provinceId, idle)).First();
        queue.AddCommand(new BattleCommand(BattleCommandType.Relocate, battle, source, destination, [unit]));
    }

    /// <summary>
    /// Kept out of the caller for the same reason as PlayRounds: the camera and the move it returns
    /// must not stay in the test's locals.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void StartLongFlight(TestedGame game) => game.Get<IMapViewCamera>().MoveTo(default, duration: 60, delay: 0);

    /// <summary>
    /// The container and the strong references to its services end with this call; only weak ones
    /// go back to the test.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference[] WatchServices(TestedGame game) =>
        [.. game.Get<ServiceContainer>().ResolveAllOwn().Select(service => new WeakReference(service))];
}
