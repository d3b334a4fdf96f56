using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>Whether the wars go on. Seas change hands whenever a fleet moves, so only land counts.</summary>
internal sealed class FrontFigures(string scenario) : WarFigures
{
    private const int LateTurn = 40;

    private readonly List<double> _conquests = [];
    private readonly List<double> _lateConquests = [];
    private readonly List<bool> _isOver = [];
    private bool _hasLateTurns;

    public override void BeginWar(ComputerWar war)
    {
        _conquests.Add(0);
        _lateConquests.Add(0);
        _isOver.Add(false);
    }

    public override void EndTurn(ComputerWar war, int turn)
    {
        _hasLateTurns |= turn > LateTurn;
        if (turn > LateTurn)
        {
            _lateConquests[^1] += war.ConquestsTotal - _conquests[^1];
            _isOver[^1] = !war.HasFront;
        }
        _conquests[^1] = war.ConquestsTotal;
    }

    public override IEnumerable<WarRow> GetRows()
    {
        yield return new WarRow("Provinces that change hands in a war, median", $"{Median(_conquests)}");
        if (!_hasLateTurns)
            yield break;
        yield return new WarRow($"Of these after turn {LateTurn}, median", $"{Median(_lateConquests)}");
        var goOn = _lateConquests.Zip(_isOver, (count, isOver) => count > 0 || isOver).ToList();
        var row = WarRow.Share($"Provinces still change hands after turn {LateTurn}", goOn, least: 9);
        yield return scenario == "Europe1944" ? new WarRow(row.Name, row.Value) : row; // that war should be over by then
    }
}
