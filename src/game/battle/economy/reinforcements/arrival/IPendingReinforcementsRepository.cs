namespace MapRoom.Economy;

/// <summary>The groups of all players that wait for the next turn, in the order of purchase.</summary>
public interface IPendingReinforcementsRepository
{
    int reinforcementsTotal { get; }

    void AddReinforcements(ReinforcementsInfo reinforcements);

    ReinforcementsInfo GetReinforcementsAt(int index);

    void Clear();
}
