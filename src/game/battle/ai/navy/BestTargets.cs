namespace MapRoom.Ai;

/// <summary>The candidates that share the highest score, and that score.</summary>
public sealed record BestTargets(IReadOnlyList<AiCommandPossibleTarget> targets, float score)
{
    /// <summary>Scores that differ by less are equal.</summary>
    private const float Tolerance = 0.1f;

    /// <summary>The candidates must not be empty.</summary>
    public static BestTargets Among(IReadOnlyList<AiCommandPossibleTarget> candidates, Func<AiCommandPossibleTarget, float> getScore)
    {
        List<AiCommandPossibleTarget> best = [candidates[0]];
        var bestScore = getScore(candidates[0]);
        for (var i = 1; i < candidates.Count; i++)
        {
            var score = getScore(candidates[i]);
            if (score - bestScore >= Tolerance)
            {
                best.Clear();
                bestScore = score;
            }
            if (bestScore - score < Tolerance)
                best.Add(candidates[i]);
        }
        return new BestTargets(best, bestScore);
    }
}
