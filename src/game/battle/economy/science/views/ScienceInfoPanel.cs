using Myra.Graphics2D.UI;

namespace MapRoom.Economy;

/// <summary>The sheet of the chosen technology: what it gives, what it costs, and what stands in its way.</summary>
public sealed class ScienceInfoPanel : View
{
    private TextLabel improvementLable = null!, improvementDescription = null!, statusText = null!, priceText = null!, timeText = null!;
    private Widget pricePanel = null!, timePanel = null!;
    private Plate startButton = null!, infoButton = null!;

    public event Action? OnStart;

    public event Action? OnInfo;

    public void SetImprovementInfo(ITechnologyDetailedInfo info)
    {
        improvementLable.Term = info.nameId;
        improvementDescription.Term = info.descriptionId;
        priceText.Text = info.price.ToText();
        priceText.Tone = info.status == ResearchStatus.NoResources ? Tone.Foe : Tone.Main;
        timeText.SetParameter("TURNS", info.duration.ToText());
        pricePanel.Visible = timePanel.Visible = startButton.Visible = !info.isBlocked;
        SetStartButtonActive(info.canBeStarted);
        ShowStatus(info);
    }

    public void SetStartButtonActive(bool isActive) => startButton.Enabled = isActive;

    protected override void OnCreated()
    {
        base.OnCreated();
        startButton.Click += (_, _) => StartButtonClicked();
        infoButton.Click += (_, _) => InfoButtonClicked();
    }

    private static (string Term, Tone Tone) Describe(ITechnologyDetailedInfo info) => info.status switch
    {
        ResearchStatus.Available => ("science/ID_STATUS_AVAILABLE", Tone.Good),
        ResearchStatus.Researched => ("science/ID_STATUS_RESEARCHED", Tone.Good),
        ResearchStatus.InProgress => ("science/ID_STATUS_IN_PROGRESS", Tone.Warn),
        ResearchStatus.Blocked => ("science/ID_SCIENCE_TECHNOLOGY_BLOCKED_IN_SCENARIO", Tone.Second),
        ResearchStatus.NoFreeProject => ("science/ID_STATUS_NO_FREE_PROJECT", Tone.Foe),
        ResearchStatus.NoResources => ("science/ID_STATUS_NO_RESOURCES", Tone.Foe),
        ResearchStatus.NeedsAny when info.missingNameIds.Count > 1 => ("science/ID_STATUS_NEEDS_ANY", Tone.Foe),
        _ => ("science/ID_STATUS_NEEDS_ALL", Tone.Foe),
    };

    private void StartButtonClicked() => OnStart?.Invoke();

    private void InfoButtonClicked() => OnInfo?.Invoke();

    private void ShowStatus(ITechnologyDetailedInfo info)
    {
        statusText.SetParameter("NAMES", string.Join(", ", info.missingNameIds.Select(Wording.Of)));
        (statusText.Term, statusText.Tone) = Describe(info);
    }
}
