namespace MapRoom.Hud;

public sealed class CountryIncomeFieldValueSource(IPlayersTurnIncomeCounter incomes) : IStatisticsFieldValueSource
{
    public void SetParameterFor(IPlayer player, ICountryStatisticsInfo info) => info.countryIncome = incomes.GetTurnIncomeFor(player);
}
