using System.Text.Json;
using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>Ends turns like a player who skips every replay. In a new process, so that the first turn is a cold one.</summary>
internal static class MeasuredEndTurn
{
    public const string Command = "worst-end-turn";

    private const int Turns = 30;

    public static void PrintWorst()
    {
        using var game = new TestedGame(battle: new BattleStart("Europe1939", EuropeNation.UnitedKingdom));
        game.WaitForBattle();
        game.Get<IEndGameTracker>().SetGoals(new EndlessGoal(), new EndlessGoal());
        Console.WriteLine(JsonSerializer.Serialize(Enumerable.Range(0, Turns).Select(_ => EndTurn(game)).MaxBy(wait => wait.Elapsed)));
    }

    private static Wait EndTurn(TestedGame game)
    {
        var (clock, wait) = (new WaitClock(), new Wait());
        void Count() => wait += clock.TakeFrame();

        game.FramePassed += Count;
        game.LetOthersMove();
        game.WaitUntil(() => SkipToUser(game), "the player can move or is asked");
        game.FramePassed -= Count;
        game.WaitForUser(seconds: 600);
        return wait;
    }

    private static bool SkipToUser(TestedGame game)
    {
        game.SkipReplay();
        return game.IsUserAsked() || game.CanUserMove();
    }
}
