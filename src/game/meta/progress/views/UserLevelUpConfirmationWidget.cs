using Myra.Graphics2D.UI;

namespace MapRoom.Meta;

/// <summary>Only its button closes it: the menus' start actions wait for the reward to be taken.</summary>
public sealed class UserLevelUpConfirmationWidget : GuiWidget, IUserLevelUpConfirmationView
{
    private TextLabel levelLabel = null!;
    private Widget influencePointsRewardPanel = null!, goldRewardPanel = null!, creditsRewardPanel = null!;
    private TextLabel influencePointsRewardAmountLabel = null!, goldRewardAmountLabel = null!, creditsRewardAmountLabel = null!;
    private Plate take = null!;

    public event Action? OnRewardTaken;

    public void ShowWith(int level, int influencePointsReward, int goldReward, int creditsReward)
    {
        levelLabel.Text = level.ToText();
        ShowReward(influencePointsRewardPanel, influencePointsRewardAmountLabel, influencePointsReward);
        ShowReward(goldRewardPanel, goldRewardAmountLabel, goldReward);
        ShowReward(creditsRewardPanel, creditsRewardAmountLabel, creditsReward);
        Open();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        take.Click += (_, _) => TakeButtonClicked();
    }

    private void TakeButtonClicked()
    {
        Close();
        OnRewardTaken?.Invoke();
    }

    private static void ShowReward(Widget panel, TextLabel amountLabel, int amount)
    {
        panel.Visible = amount > 0;
        amountLabel.Text = amount.ToText();
    }
}
