namespace MapRoom.Meta;

public delegate void MetaResourceAmountChangedDelegate(int newAmount);

/// <summary>The player's three currencies, with the influence points that a chosen mission has reserved.</summary>
public interface IMetaResourcesProvider
{
    event MetaResourceAmountChangedDelegate OnInfluencePointsAmountChanged;
    event MetaResourceAmountChangedDelegate OnGoldAmountChanged;
    event MetaResourceAmountChangedDelegate OnCreditsAmountChanged;

    int influencePointsTotal { get; }
    int goldTotal { get; }
    int creditsTotal { get; }

    void AddInfluencePoints(int amount);

    void SpendInfluencePoints(int amount);

    /// <summary>Reserves: the total sinks now, the profile pays at the flush.</summary>
    void EnqueueInfluencePointsExpenses(int amount);

    void CancelPendingInfluencePointsExpenses();

    void FlushInfluencePointsExpenses();

    void AddGold(int amount);

    void SpendGold(int amount);

    void AddCredits(int amount);

    void SpendCredits(int amount);
}
