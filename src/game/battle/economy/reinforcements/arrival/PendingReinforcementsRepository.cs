namespace MapRoom.Economy;

public sealed class PendingReinforcementsRepository : BaseObject, IPendingReinforcementsRepository
{
    private readonly List<ReinforcementsInfo> _pendingReinforcements = [];

    public int reinforcementsTotal => _pendingReinforcements.Count;

    public void AddReinforcements(ReinforcementsInfo reinforcements) => _pendingReinforcements.Add(reinforcements);

    public ReinforcementsInfo GetReinforcementsAt(int index) => _pendingReinforcements[index];

    public void Clear() => _pendingReinforcements.Clear();
}
