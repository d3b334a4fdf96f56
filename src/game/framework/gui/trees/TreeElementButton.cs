using Myra.Graphics2D.UI;

namespace MapRoom.Framework;

/// <summary>An element of a tree with the connection lines that belong to it.</summary>
public abstract class TreeElementButton<TSelf, TElement> : View where TElement : ITreeElementInfo
{
    private readonly List<TreeElementConnectLine> _connectLines = [];
    private int _activeConnectLines;

    public event Action<TSelf>? OnClick;

    public TreeElementState state { get; private set; }

    /// <summary>Where lines attach.</summary>
    public virtual Widget centerPosition => Root;

    protected abstract TSelf self { get; }

    protected abstract bool isSelected { get; }

    public abstract void FillWith(TElement elementInfo);

    public abstract void Select(bool isSelected);

    public virtual void SetState(TreeElementState state)
    {
        this.state = state;
        foreach (var line in _connectLines)
            line.SetState(state);
    }

    public void AddConnection(TreeJoint start, TreeJoint end, Func<TreeElementConnectLine> create)
    {
        if (_activeConnectLines == _connectLines.Count)
            _connectLines.Add(create());
        var line = _connectLines[_activeConnectLines++];
        line.SetActive(true);
        line.Connect(start, end);
        line.SetState(state);
    }

    public void Reset()
    {
        foreach (var line in _connectLines)
            line.SetActive(false);
        _activeConnectLines = 0;
        SetActive(false);
    }

    /// <summary>Bound to the element's control. An element that is selected already says nothing.</summary>
    public void Click()
    {
        if (isSelected)
            return;
        Select(true);
        OnClick?.Invoke(self);
    }

    internal void PlaceConnections()
    {
        for (var i = 0; i < _activeConnectLines; i++)
            _connectLines[i].Place();
    }
}
