namespace MapRoom.World;

public sealed class PlayersTurnIncomeCounter(IProvincesRepository provincesRepository, IEconomyBonusesRepository economyBonusesRepository)
    : BaseObject, IPlayersTurnIncomeCounter
{
    public int GetTurnIncomeFor(IPlayer player)
    {
        long provincesIncome = 0;
        for (var i = 0; i < player.provincesTotal; i++)
            provincesIncome += provincesRepository.GetProvinceBy(player.GetProvinceAt(i)).provinceOwnerTurnIncome;
        var baseIncome = (int)Math.Min(provincesIncome, int.MaxValue);
        var income = economyBonusesRepository.GetProviderForCountry(player.country.id)?.GetResourcesIncome(baseIncome) ?? baseIncome;
        return Math.Max(Math.Min(income, player.maxTurnIncome), player.minimumResourcesIncome);
    }
}
