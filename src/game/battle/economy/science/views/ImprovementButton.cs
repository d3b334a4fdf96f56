using Myra.Graphics2D.UI;

namespace MapRoom.Economy;

/// <summary>The card of a technology in its tree.</summary>
public sealed class ImprovementButton : TreeElementButton<ImprovementButton, ITechnologyInTreeInfo>
{
    private int iconSize = 0, iconSizeInProgress = 0;
    private Picture icon = null!;
    private Widget researchedMark = null!, lockedMark = null!, progressPanel = null!;
    private TextLabel progressPercent = null!;
    private Bar progressBar = null!;

    public int id { get; private set; }

    protected override ImprovementButton self => this;

    protected override bool isSelected => plate.Selected;

    private Plate plate => (Plate)Root;

    public override void FillWith(ITechnologyInTreeInfo elementInfo)
    {
        id = elementInfo.index;
        icon.Sprite = elementInfo.icon;
        plate.Tooltip = "@" + elementInfo.nameId;
        SetState(elementInfo.state);
        SetProgress(elementInfo.progress);
    }

    public override void SetState(TreeElementState state)
    {
        base.SetState(state);
        researchedMark.Visible = state == TreeElementState.Unlocked;
        lockedMark.Visible = state == TreeElementState.Locked;
        progressPanel.Visible = state == TreeElementState.InProgress;
        icon.Size = progressPanel.Visible ? iconSizeInProgress : iconSize;
        icon.Tone = researchedMark.Visible ? Tone.Gold : lockedMark.Visible ? Tone.Second : Tone.Main;
        Select(isSelected);
    }

    public void SetProgress(int progress)
    {
        progressPercent.Text = $"{progress}%";
        progressBar.Fraction = progress / 100f;
    }

    /// <summary>The locked look has no selected form, so a chosen card gives it up.</summary>
    public override void Select(bool isSelected)
    {
        plate.Selected = isSelected;
        plate.SetLook(state == TreeElementState.Locked && !isSelected ? "cardLocked" : "card");
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        plate.Click += (_, _) => Click();
    }
}
