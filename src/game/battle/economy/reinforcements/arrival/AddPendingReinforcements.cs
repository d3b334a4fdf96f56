namespace MapRoom.Economy;

/// <summary>Places what was bought in the last turn. Units that find no room wait for the next one.</summary>
public sealed class AddPendingReinforcements(
    IPendingReinforcementsRepository repository, IReadOnlyList<IPendingReinforcementsSpawner> spawners)
    : BaseObject, IBattleTurnStartAction, IAddPendingReinforcementsAction
{
    public event ReinforcementsArrived? OnReinforcementsArrived;

    /// <summary>Listeners hear of it when the list is settled, so one that throws cannot make units arrive twice.</summary>
    public void Perform()
    {
        var pending = Enumerable.Range(0, repository.reinforcementsTotal).Select(repository.GetReinforcementsAt).ToList();
        repository.Clear();
        foreach (var arrived in pending.SelectMany(Place).ToList())
            OnReinforcementsArrived?.Invoke(arrived);
    }

    private IReadOnlyList<ReinforcementsInfo> Place(ReinforcementsInfo group)
    {
        var placed = spawners.First(spawner => spawner.Support(group.units[0].troopsBranch)).SpawnReinforcement(group);
        var placedTotal = placed.Sum(part => part.units.Count);
        if (placedTotal < group.units.Count)
            repository.AddReinforcements(group with { units = [.. group.units.Skip(placedTotal)] });
        return placed;
    }
}
