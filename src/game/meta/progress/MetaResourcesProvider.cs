/*
 * Reads and changes the player's currencies in the profile and announces new amounts through
 * events. Influence points can also be reserved: the reservation lowers the visible total at once,
 * while the profile keeps its amount until the flush. A reservation ends with either a cancel or a
 * flush. Gold and credits have no such step.
 */
using MapRoom.Profile;

namespace MapRoom.Meta;

public sealed class MetaResourcesProvider : BaseObject, IMetaResourcesProvider, IDisposable
{
    private readonly IProfile _profile;

    /// <summary>Reserved for a chosen mission and never stored: the profile pays when the battle really starts.</summary>
    private int _pendingInfluencePointsExpenses;

    public MetaResourcesProvider(IProfile profile)
    {
        _profile = profile;
        // The profile holds this handler until Dispose removes it.
        _profile.OnReinitialized += ShowProfile;
    }

    public event MetaResourceAmountChangedDelegate? OnInfluencePointsAmountChanged;
    public event MetaResourceAmountChangedDelegate? OnGoldAmountChanged;
    public event MetaResourceAmountChangedDelegate? OnCreditsAmountChanged;

    /// <summary>
    /// With 100 points stored and 30 reserved this gives 70. A cancel brings it back to 100; a
    /// flush stores 70 and leaves the total at 70.
    /// </summary>
    public int influencePointsTotal => _profile.influencePointsTotal - _pendingInfluencePointsExpenses;
    public int goldTotal => _profile.goldTotal;
    public int creditsTotal => _profile.creditsTotal;

    public void AddInfluencePoints(int amount)
    {
        _profile.influencePointsTotal += amount;
        OnInfluencePointsAmountChanged?.Invoke(influencePointsTotal);
    }

    /// <summary>
    /// Spending is adding a negative amount, so both raise the same event. Nothing here checks for
    /// a sufficient total; Purchaser does that before it calls.
    /// </summary>
    public void SpendInfluencePoints(int amount) => AddInfluencePoints(-amount);

    /// <summary>
    /// Reservations add up: 30 and then 20 hold back 50 until they are cancelled or flushed
    /// together.
    /// </summary>
    public void EnqueueInfluencePointsExpenses(int amount) => SetPending(_pendingInfluencePointsExpenses + amount);

    public void CancelPendingInfluencePointsExpenses() => SetPending(0);

    public void FlushInfluencePointsExpenses()
    {
        // The profile pays before the reservation is cleared, since SetPending(0) would leave
        // nothing to subtract. The event then carries the same total as before the flush.
        _profile.influencePointsTotal -= _pendingInfluencePointsExpenses;
        SetPending(0);
    }

    public void AddGold(int amount)
    {
        _profile.goldTotal += amount;
        OnGoldAmountChanged?.Invoke(goldTotal);
    }

    public void SpendGold(int amount) => AddGold(-amount);

    public void AddCredits(int amount)
    {
        _profile.creditsTotal += amount;
        OnCreditsAmountChanged?.Invoke(creditsTotal);
    }

    public void SpendCredits(int amount) => AddCredits(-amount);

    public void Dispose() => _profile.OnReinitialized -= ShowProfile;

    private void SetPending(int amount)
    {
        _pendingInfluencePointsExpenses = amount;
        OnInfluencePointsAmountChanged?.Invoke(influencePointsTotal);
    }

    private void ShowProfile()
    {
        OnCreditsAmountChanged?.Invoke(_profile.creditsTotal);
        OnGoldAmountChanged?.Invoke(_profile.goldTotal);
        OnInfluencePointsAmountChanged?.Invoke(_profile.influencePointsTotal);
    }
}
