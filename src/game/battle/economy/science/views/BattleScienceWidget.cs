namespace MapRoom.Economy;

public sealed class BattleScienceWidget
    : WidgetWithTree<IScienceTreeInfo, ITechnologyInTreeInfo, ImprovementsColumn, ImprovementButton>, IBattleScienceView
{
    private const int ColumnsTotal = 3;

    // Set by the template.
    private int turnedLinesDistance = 0;

    private ScienceTreeButton[] scienceTreeButtons = null!;
    private ScienceInfoPanel scienceInfoPanel = null!;
    private TextLabel scienceLevelText = null!, resourcesText = null!;
    private ScrollArea scroll = null!;
    private ScienceTreeType _selectedTree;
    private ImprovementButton? _selectedButton;

    public event SelectScienceTreeDelegate? OnSelectScienceTree;

    public event SelectImprovementDelegate? OnSelectImprovement;

    public event SelectImprovementDelegate? OnStartResearch;

    public event SelectImprovementDelegate? OnInfo;

    public bool isOpened { get; private set; }

    public void Show()
    {
        SelectScienceTree(scienceTreeButtons[0]);
        Open();
        isOpened = true;
    }

    public void SetImprovementInfo(ITechnologyDetailedInfo info) => scienceInfoPanel.SetImprovementInfo(info);

    public void SetSelectedTechnologyInProgress()
    {
        _selectedButton!.SetState(TreeElementState.InProgress);
        _selectedButton.SetProgress(0);
        scienceInfoPanel.SetStartButtonActive(false);
    }

    public void SetScienceLevel(int level) => scienceLevelText.Text = Math.Max(0, level).ToText();

    public void SetResourcesAmount(int amount) => resourcesText.Text = amount.ToText();

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var button in scienceTreeButtons)
            button.OnClick += _ => SelectScienceTree(button);
        scienceInfoPanel.OnStart += () => OnStartResearch?.Invoke(_selectedTree, _selectedButton!.id);
        scienceInfoPanel.OnInfo += () => OnInfo?.Invoke(_selectedTree, _selectedButton!.id);
    }

    protected override void BecameInvisible() => isOpened = false;

    protected override (float Width, float Height) CountLinesParentSize(int activeLines, float lineSize) =>
        (activeLines <= 0 ? 0 : activeLines * lineSize + ImprovementsColumn.LeftMargin, 0);

    protected override void TreeElementClicked(ImprovementButton button)
    {
        if (_selectedButton != button)
            _selectedButton?.Select(isSelected: false);
        _selectedButton = button;
        OnSelectImprovement?.Invoke(_selectedTree, button.id);
    }

    /// <summary>A segment that does not start at its own technology continues the one before it, around a corner.</summary>
    protected override void Connect(IReadOnlyList<ITreeElementsConnection> connections)
    {
        for (var i = 0; i < connections.Count; i++)
            if (i + 1 < connections.Count && !StartsAtParent(connections[i + 1]))
                ConnectThroughGap(connections[++i]);
            else
                Connect(connections[i]);
    }

    private static bool StartsAtParent(ITreeElementsConnection segment) =>
        segment.fromLine == segment.parentLine && segment.fromColumn == segment.parentColumn;

    /// <summary>
    /// Turns in the gap behind the prerequisite: a card in the corner's own cell would look like one more. Both ends lie off the
    /// cards' middle, on the side of the other card, so that no line runs into those of other technologies.
    /// </summary>
    private void ConnectThroughGap(ITreeElementsConnection fromCorner)
    {
        var technology = GetLine(fromCorner.parentLine).GetButtonElement(fromCorner.parentColumn);
        var strip = GetLine(fromCorner.toLine);
        var side = fromCorner.toColumn > fromCorner.parentColumn ? turnedLinesDistance : -turnedLinesDistance;
        var first = new TreeJoint(strip.GetGapAfter(fromCorner.parentColumn), side);
        var second = new TreeJoint(strip.GetGapAfter(fromCorner.toColumn), -side);
        Join(technology, new TreeJoint(technology.centerPosition, side), first);
        Join(technology, first, second);
        Join(technology, second, new TreeJoint(strip.GetButtonElement(fromCorner.toColumn).centerPosition, -side));
    }

    private void SelectScienceTree(ScienceTreeButton chosen)
    {
        if (isOpened && chosen.scienceTreeType == _selectedTree)
            return;
        scroll.ScrollToTop();
        foreach (var button in scienceTreeButtons)
            button.Activate(button == chosen);
        _selectedTree = chosen.scienceTreeType;
        OnSelectScienceTree?.Invoke(_selectedTree);
        var first = Enumerable.Range(1, ColumnsTotal).Select(GetLine(1).GetButtonElement).First(button => button.Root.Visible);
        first.Select(isSelected: true);
        TreeElementClicked(first);
    }
}
