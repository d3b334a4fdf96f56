namespace MapRoom.Economy;

/// <summary>Puts waiting units of some branches on the map.</summary>
public interface IPendingReinforcementsSpawner
{
    bool Support(TroopsBranch troopsBranch);

    /// <summary>Places units from the group's start as long as there is room; returns one group for each province that got some.</summary>
    IReadOnlyList<ReinforcementsInfo> SpawnReinforcement(ReinforcementsInfo reinforcements);
}
