namespace MapRoom.World;

/// <summary>The user's side.</summary>
public sealed class HumanPlayer(
    ICountriesRepository countriesRepository, IBattleConfig battleConfig, IProvincesFiltersFactory provincesFiltersFactory)
    : Player(countriesRepository.GetCountryBy(battleConfig.userCountryId)!, provincesFiltersFactory)
{
    public override PlayerControllerType controllerType => PlayerControllerType.Manual;

    public override int resourcesLimit { get; } = battleConfig.task.maxUserResources;

    public override int maxTurnIncome { get; } = battleConfig.task.maxUserTurnIncome;

    public override void FinishMoves()
    {
        army.WaitForTurnEnd();
        base.FinishMoves();
    }
}
