/*
 * Shows a country's level and either the progress to the next one or, at the last level, a hint on
 * click. SetUp stores which case applies in the visibility of progressObject, and LevelClicked
 * reads it from there.
 */
using Myra.Graphics2D.UI;

namespace MapRoom.Meta;

/// <summary>A country's level with its way to the next one. At the last level a click says that there is no next.</summary>
public sealed class CountryLevelItem : View
{
    private Plate levelButton = null!;
    private RomanNumberLabel levelLabel = null!, nextLevelLabel = null!;
    private Widget progressObject = null!, maxLevelHint = null!;
    private TextLabel experienceLabel = null!;
    private Bar experienceProgress = null!;
    private PassingHint _hint = null!;

    public event Action? OnClick;

    public void SetUp(int currentLevel, int currentExperience, int maxExperience)
    {
        levelLabel.SetValue(currentLevel);
        progressObject.Visible = maxExperience != ICountryDetailedInfo.NoNextLevel;
        // NoNextLevel is a marker and no amount of experience, so it must not reach the text or
        // the division below.
        if (!progressObject.Visible)
            return;
        nextLevelLabel.SetValue(currentLevel + 1);
        experienceLabel.Text = $"{currentExperience.ToText()}/{maxExperience.ToText()}";
        // The cast keeps the fraction: 30 of 120 gives 0.25, where whole-number division would
        // give 0.
        experienceProgress.Fraction = currentExperience / (float)maxExperience;
    }

    public void HideFullInfo() => _hint.Hide();

    protected override void OnCreated()
    {
        base.OnCreated();
        _hint = new PassingHint(maxLevelHint, StartRoutine);
        levelButton.Click += (_, _) => LevelClicked();
    }

    private void LevelClicked()
    {
        // At the last level a click turns the hint on and off. While there is progress to show,
        // the hint is only ever hidden. OnClick follows in both cases.
        if (_hint.isShown || progressObject.Visible)
            _hint.Hide();
        else
            _hint.Show();
        OnClick?.Invoke();
    }
}
