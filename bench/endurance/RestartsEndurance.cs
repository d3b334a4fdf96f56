using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

internal sealed class RestartsEndurance : Endurance
{
    private const int RestartsOfBattle = 10;

    private readonly List<StoredBattle> _stored = [];

    protected override int UsualCount => 30;

    public static List<StoredBattle> PlayBattle(int seed)
    {
        using var battle = new InterruptedBattle(seed);
        return [.. Enumerable.Range(0, RestartsOfBattle).Select(_ => battle.PlayAndRestart())];
    }

    /// <summary>A chunk that never changes was never really tried.</summary>
    public static string DescribeVariety(List<StoredBattle> battles) =>
        $"Different states of each chunk in {battles.Count} saves: " + string.Join(", ", battles
            .SelectMany(battle => BattleProgressBlob.Read(battle.Progress))
            .GroupBy(chunk => chunk.Id, chunk => Convert.ToBase64String(chunk.State))
            .Select(states => $"{states.Key} {states.Distinct().Count()}"));

    protected override void Play(int number) => _stored.AddRange(PlayBattle(seed: number));

    protected override IEnumerable<string> Summarize() => [DescribeVariety(_stored)];
}
