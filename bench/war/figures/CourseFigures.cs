using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>How much land each country holds in every tenth turn, in the median. Those whose share stays the same are left out.</summary>
internal sealed class CourseFigures : WarFigures
{
    private const int TurnsBetweenCounts = 10;

    private readonly List<(string Country, int Turn, double Provinces)> _counts = [];

    public override void BeginWar(ComputerWar war) => EndTurn(war, turn: 0);

    public override void EndTurn(ComputerWar war, int turn)
    {
        if (turn % TurnsBetweenCounts != 0)
            return;
        foreach (var player in war.Players.All())
            _counts.Add((player.country.localizedName, turn, player.GetProvincesCount("land")));
    }

    public override IEnumerable<WarRow> GetRows()
    {
        foreach (var country in _counts.GroupBy(count => count.Country))
        {
            var medians = country.GroupBy(count => count.Turn, count => count.Provinces).Select(Median).ToArray();
            if (medians.Distinct().Count() > 1)
                yield return new WarRow($"{country.Key}: provinces in every tenth turn", string.Join(" ", medians));
        }
    }
}
