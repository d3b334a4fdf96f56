using Myra.Graphics2D.UI;

namespace MapRoom.Framework;

/// <summary>A window with a tree of elements in lines and columns, joined by connection lines.</summary>
public abstract class WidgetWithTree<TTree, TElement, TLine, TButton> : GuiWidget
    where TTree : ITreeInfo<TElement>
    where TElement : ITreeElementInfo
    where TLine : TreeLine<TElement, TButton>
    where TButton : TreeElementButton<TButton, TElement>
{
    private Template lineTemplate = null!, connectionLineTemplate = null!;
    private Panel linesParent = null!, connectLinesParent = null!;
    private readonly Dictionary<int, TLine> _lines = [];

    public void FillTree(TTree treeInfo)
    {
        ResetLines();
        foreach (var element in treeInfo.elementsInfo)
        {
            var line = GetLine(element.line);
            line.SetActive(true);
            line.FillInfo(element);
        }
        var activeLines = _lines.Where(static line => line.Value.Root.Visible).Select(static line => line.Key).DefaultIfEmpty().Max();
        var (width, height) = CountLinesParentSize(activeLines, GetLine(1).size);
        linesParent.Width = width > 0 ? Skin.Current.Lengths.Of((int)width) : null;
        linesParent.Height = height > 0 ? Skin.Current.Lengths.Of((int)height) : null;
        Connect([.. treeInfo.connections]);
    }

    protected void ResetLines()
    {
        foreach (var line in _lines.Values)
            line.Reset();
    }

    /// <summary>Lines are counted from 1 and made on first need.</summary>
    protected TLine GetLine(int linePosition)
    {
        if (_lines.TryGetValue(linePosition, out var known))
            return known;
        var line = _lines[linePosition] = Create<TLine>(lineTemplate, linesParent);
        line.SetPosition(linePosition - 1);
        line.OnButtonClick += TreeElementClicked;
        return line;
    }

    /// <summary>The area of so many lines, in pixels at 100 %; 0 leaves that side to the layout.</summary>
    protected abstract (float Width, float Height) CountLinesParentSize(int activeLines, float lineSize);

    protected abstract void TreeElementClicked(TButton button);

    /// <summary>The connections run between places that only the layout knows.</summary>
    protected override void OnCreated()
    {
        base.OnCreated();
        linesParent.ArrangeUpdated += (_, _) => PlaceConnections();
        connectLinesParent.ArrangeUpdated += (_, _) => PlaceConnections();
    }

    protected virtual void Connect(IReadOnlyList<ITreeElementsConnection> connections)
    {
        foreach (var connection in connections)
            Connect(connection);
    }

    protected void Connect(ITreeElementsConnection connection)
    {
        var start = GetLine(connection.fromLine).GetButtonElement(connection.fromColumn).centerPosition;
        var end = GetLine(connection.toLine).GetButtonElement(connection.toColumn).centerPosition;
        Join(GetLine(connection.parentLine).GetButtonElement(connection.parentColumn), new TreeJoint(start), new TreeJoint(end));
    }

    /// <summary>Draws a line that shows the state of its parent.</summary>
    protected void Join(TButton parent, TreeJoint start, TreeJoint end) =>
        parent.AddConnection(start, end, () => Create<TreeElementConnectLine>(connectionLineTemplate, connectLinesParent));

    private void PlaceConnections()
    {
        foreach (var line in _lines.Values)
            line.PlaceConnections();
    }
}
