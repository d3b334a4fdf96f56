namespace MapRoom.Meta;

public sealed class UserLevelMainMenuItem : MainMenuButton
{
    private TextLabel userLevelLabel = null!;
    private Bar userLevelProgress = null!;

    public override MainMenuItemContainer parentContainer => MainMenuItemContainer.TopPanel;

    public void SetLevel(int level) => userLevelLabel.Text = level.ToText();

    public void SetExperienceProgress(float progress) => userLevelProgress.Fraction = progress;
}
