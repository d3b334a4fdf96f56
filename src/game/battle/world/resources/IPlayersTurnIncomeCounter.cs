namespace MapRoom.World;

public interface IPlayersTurnIncomeCounter
{
    int GetTurnIncomeFor(IPlayer player);
}
