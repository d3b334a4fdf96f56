namespace MapRoom.Economy;

/// <summary>A tree as it is drawn: its technologies, and straight segments from each of them to its prerequisites.</summary>
public sealed class ScienceTreeInfo(IScienceTree tree) : BaseObject, IScienceTreeInfo
{
    public IEnumerable<ITechnologyInTreeInfo> elementsInfo { get; } = [.. tree.allTechs.Select(tech => new TechnologyInTreeInfo(tech))];

    public IEnumerable<ITreeElementsConnection> connections { get; } =
        [.. tree.allTechs.SelectMany(tech => tech.blockingTechs.SelectMany(prerequisite => Connect(tech, prerequisite, tree)))];

    private static TreeElementsConnection[] Connect(IScienceTechnologyInfo tech, IScienceTechnologyInfo prerequisite, IScienceTree tree)
    {
        var start = CellOf(tech);
        var end = CellOf(prerequisite);
        if (start.Line == end.Line || start.Column == end.Column)
            return [Segment(tech, start, end)];
        var isLineTaken = tree.allTechs.Select(CellOf)
            .Any(other => other.Line == start.Line && other.Column >= end.Column && other.Column < start.Column);
        var corner = isLineTaken ? (end.Line, start.Column) : (start.Line, end.Column);
        return [Segment(tech, start, corner), Segment(tech, corner, end)];
    }

    private static (int Line, int Column) CellOf(IScienceTechnologyInfo tech) => (tech.linePosition, tech.columnPosition);

    private static TreeElementsConnection Segment(
        IScienceTechnologyInfo parent, (int Line, int Column) from, (int Line, int Column) to) => new()
        {
            parentLine = parent.linePosition,
            parentColumn = parent.columnPosition,
            fromLine = from.Line,
            fromColumn = from.Column,
            toLine = to.Line,
            toColumn = to.Column,
        };
}
