/*
 * Shows the level-up window and pays the reward when the player takes it. ApplyResults stores the
 * reward with its callback, and PayReward uses it up, called either by the window's event or as
 * the fallback passed to Use.
 */
namespace MapRoom.Meta;

public sealed class UserLevelUpConfirmation : BaseObject, IUserLevelUpConfirmation, IDisposable
{
    private readonly IMetaResourcesProvider _resources;
    private readonly LazyWindow<IUserLevelUpConfirmationView> _window;
    private PendingReward? _pending;

    public UserLevelUpConfirmation(IMetaResourcesProvider resources, IGuiWidgetLoader guiWidgetLoader)
    {
        _resources = resources;
        _window = new(guiWidgetLoader, "prefabs/ui/widget/level_up", view => view.OnRewardTaken += PayReward);
    }

    public void ApplyResults(
        int newLevel, int influencePointsReward, int goldReward, int creditsReward, UserLevelUpCompletedDelegate appliedCallback)
    {
        // Stored before the window is used, because PayReward may run from within that call and
        // would find nothing to pay.
        _pending = new PendingReward(influencePointsReward, goldReward, creditsReward, appliedCallback);
        _window.Use(view => view.ShowWith(newLevel, influencePointsReward, goldReward, creditsReward), otherwise: PayReward);
    }

    public void Dispose() => _window.Dispose();

    private void PayReward()
    {
        if (_pending is not { } reward)
            return;
        // Cleared before paying: a repeated OnRewardTaken then pays nothing, and a new reward set
        // from within the callback is not wiped out.
        _pending = null;
        _resources.AddInfluencePoints(reward.influencePoints);
        _resources.AddCredits(reward.credits);
        _resources.AddGold(reward.gold);
        reward.rewardTakenCallback();
    }

    private sealed record PendingReward(int influencePoints, int gold, int credits, UserLevelUpCompletedDelegate rewardTakenCallback);
}
