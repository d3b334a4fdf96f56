namespace MapRoom.Bench;

/// <summary>The cost of a round of all computer players in CPU time, which other processes do not inflate.</summary>
internal sealed class RoundTimes : WarFigures
{
    private readonly List<double> _milliseconds = [];

    public void Time(Action round)
    {
        var start = ThreadClock.Now;
        round();
        _milliseconds.Add((ThreadClock.Now - start).TotalMilliseconds);
    }

    public override IEnumerable<WarRow> GetRows() =>
    [
        WarRow.Between("A round of all computer players, median (ms)", Median(_milliseconds), least: 0, most: 15),
        WarRow.Between("A round of all computer players, worst (ms)", _milliseconds.DefaultIfEmpty().Max(), least: 0, most: 100),
    ];
}
