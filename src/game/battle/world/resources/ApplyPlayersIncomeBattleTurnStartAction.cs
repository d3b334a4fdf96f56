namespace MapRoom.World;

public sealed class ApplyPlayersIncomeBattleTurnStartAction(IPlayersRepository playersRepository, IPlayersTurnIncomeCounter incomeCounter)
    : BaseObject, IBattleTurnStartAction
{
    public void Perform()
    {
        for (var i = 0; i < playersRepository.playersTotal; i++)
        {
            var player = playersRepository.GetPlayerAt(i);
            var amount = (long)player.availableResources + incomeCounter.GetTurnIncomeFor(player);
            player.availableResources = (int)Math.Min(amount, player.resourcesLimit);
        }
    }
}
