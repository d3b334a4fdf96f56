namespace MapRoom.Framework;

/// <summary>One line of a tree with a button for every column.</summary>
public abstract class TreeLine<TElement, TButton> : View
    where TElement : ITreeElementInfo
    where TButton : TreeElementButton<TButton, TElement>
{
    private TButton[] elementsButtons = null!;

    public event Action<TButton>? OnButtonClick;

    /// <summary>The extent of one line, in pixels at 100 %.</summary>
    public abstract float size { get; }

    /// <summary>Places the line, counted from 0.</summary>
    public abstract void SetPosition(int position);

    public void FillInfo(TElement element)
    {
        var button = GetButtonElement(element.column);
        button.SetActive(true);
        button.FillWith(element);
    }

    public void SetElementState(int column, TreeElementState state) => GetButtonElement(column).SetState(state);

    /// <summary>Columns are counted from 1.</summary>
    public TButton GetButtonElement(int column) => elementsButtons[column - 1];

    public void Reset()
    {
        foreach (var button in elementsButtons)
            button.Reset();
        SetActive(false);
    }

    internal void PlaceConnections()
    {
        foreach (var button in elementsButtons)
            button.PlaceConnections();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var button in elementsButtons)
            button.OnClick += clicked => OnButtonClick?.Invoke(clicked);
    }
}
