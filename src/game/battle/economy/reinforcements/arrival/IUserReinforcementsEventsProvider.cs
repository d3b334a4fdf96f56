namespace MapRoom.Economy;

public delegate void UserReinforcementsArrivedDelegate(IUserReinforcementsInfo info);

public interface IUserReinforcementsEventsProvider
{
    /// <summary>Bought units were placed at the start of a turn, or have won their landing.</summary>
    event UserReinforcementsArrivedDelegate OnUserReinforcementsArrived;
}
