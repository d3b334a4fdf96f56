namespace MapRoom.Economy;

public delegate void ReinforcementsArrived(ReinforcementsInfo reinforcements);

public interface IAddPendingReinforcementsAction
{
    /// <summary>Raised once for each province that got units of a group, for every player.</summary>
    event ReinforcementsArrived OnReinforcementsArrived;
}
