using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Tests.Kit;

/// <summary>
/// Continues the stored battle with the AI on all sides until its process is killed. Prints the starting turn, and then each turn
/// that is known to be on disk.
/// </summary>
public static class KilledGame
{
    private const int TurnsUntilSure = 3;
    private const int LastTurn = 30;

    /// <summary>To hold out for forty turns: neither won nor lost before the last turn here.</summary>
    private static readonly BattleStart LongMission = new("Europe1939", UnitedKingdom, missionIndex: 2);

    public static void Play(string folder)
    {
        var store = new Store(new StoreFile(Path.Combine(folder, "progress.store")));
        store.Set(SplashScreen.GDPR_ACCEPTED_KEY, 1);
        if (new BattleProgressStorage(store, new Stub<IProfile>().Object).hasProgress)
            Play(new TestedGame(store), store);
        while (true)
        {
            Console.WriteLine(1); // from here on a start may offer the new battle
            Play(new TestedGame(store, battle: LongMission), store);
        }
    }

    private static void Play(TestedGame game, Store store)
    {
        using var war = new ComputerWar(game);
        CheckState(war);
        Console.WriteLine(war.Battle.turnNumber);
        while (war.Battle.turnNumber < LastTurn)
        {
            war.PlayRound();
            if (war.Battle.turnNumber % TurnsUntilSure == 0)
                TellStored(war, store);
        }
    }

    /// <summary>A restored battle must serialize to exactly the stored bytes.</summary>
    private static void CheckState(ComputerWar war)
    {
        var state = BattleProgressBlob.Write(war.Get<IReadOnlyList<IBattleProgressChunk>>());
        if (war.Get<IBattleProgressStorage>().GetProgress() is { } stored && !state.AsSpan().SequenceEqual(stored))
            throw new InvalidDataException("The restored battle differs from the stored one");
    }

    private static void TellStored(ComputerWar war, Store store)
    {
        store.Close();
        Console.WriteLine(war.Battle.turnNumber);
    }
}
