using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Tests.Kit;

/// <summary>
/// Continues the stored battle with the AI on all sides until its process is killed. Prints the starting turn, and then each turn
/// that is known to be on disk.
/// </summary>
public static class KilledGame
{
    private const int TurnsUntilSure = 3;
    private const int LastTurn = 12;

    /// <summary>To hold out for twelve turns: a mission that ends sooner would take the stored battle away.</summary>
    private static readonly BattleStart LongMission = new("Europe1939", UnitedKingdom, missionIndex: 2);

    public static void Play(string folder)
    {
        var store = new Store(new StoreFile(Path.Combine(folder, "progress.store")));
        store.Set(SplashScreen.GDPR_ACCEPTED_KEY, 1);
        if (new BattleProgressStorage(store, new Stub<IProfile>().Object).hasProgress)
            Play(StoredBattle.In(store), new TestedGame(store), store);
        while (true)
        {
            Console.WriteLine(1); // from here on a start may offer the new battle
            Play(stored: null, new TestedGame(store, battle: LongMission), store);
        }
    }

    private static void Play(StoredBattle? stored, TestedGame game, Store store)
    {
        var restore = new RestoreWatch(game);
        using var war = new ComputerWar(game);
        if (stored != null)
            restore.AssertSameAs(stored);
        Console.WriteLine(war.Battle.turnNumber);
        while (war.Battle.turnNumber < LastTurn)
        {
            war.PlayRound();
            if (war.Battle.turnNumber % TurnsUntilSure == 0)
                TellStored(war, store);
        }
    }

    private static void TellStored(ComputerWar war, Store store)
    {
        store.Close();
        Console.WriteLine(war.Battle.turnNumber);
    }
}
