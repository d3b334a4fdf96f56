namespace MapRoom.Economy;

public sealed class PendingReinforcementsRepository : BaseObject, IPendingReinforcementsRepository, IBattleProgressSaveEvent
{
    private readonly List<ReinforcementsInfo> _pendingReinforcements = [];

    /// <summary>A free purchase changes nothing else that would save the battle.</summary>
    public event BattleProgressSaveEventRaisedDelegate? OnRaised;

    public int reinforcementsTotal => _pendingReinforcements.Count;

    public void AddReinforcements(ReinforcementsInfo reinforcements)
    {
        _pendingReinforcements.Add(reinforcements);
        OnRaised?.Invoke();
    }

    public ReinforcementsInfo GetReinforcementsAt(int index) => _pendingReinforcements[index];

    public void Clear() => _pendingReinforcements.Clear();
}
