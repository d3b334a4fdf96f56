using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>Plays wars with a great power as the user and prints what diplomacy would bring him.</summary>
internal static class DiplomacyMeasurement
{
    private const int Turns = 40;

    /// <summary>False when a row misses its target.</summary>
    public static bool Run(int firstSeed, int seeds)
    {
        WarFigures[] figures = [new TruceFigures(), new ScriptedOffersFigures(), new GiftFigures()];
        foreach (var start in WarMeasurement.GreatPowers)
            foreach (var seed in Enumerable.Range(firstSeed, seeds))
                Play(start, seed, figures);
        var rows = figures.SelectMany(figure => figure.GetRows()).ToList();
        rows.ForEach(Console.WriteLine);
        return rows.TrueForAll(row => row.IsKept);
    }

    private static void Play(BattleStart start, int seed, WarFigures[] figures)
    {
        using var war = new ComputerWar(seed, start.scenarioId, start.countryId);
        Array.ForEach(figures, figure => figure.BeginWar(war));
        for (var turn = 1; turn <= Turns && !war.Battle.userPlayer.isDestroyed; turn++)
        {
            war.PlayRound();
            Array.ForEach(figures, figure => figure.EndTurn(war, turn));
        }
    }
}
