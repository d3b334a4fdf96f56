namespace MapRoom.World;

public sealed class CountriesNeighborhoodProvider(IBattle battle) : BaseObject, ICountriesNeighborhoodProvider
{
    public bool IsCountriesNeighbors(IPlayer player1, IPlayer player2)
    {
        for (var i = 0; i < player1.provincesTotal; i++)
            if (IsProvinceNeighbourToCountry(player2, player1.GetProvinceAt(i)))
                return true;
        return false;
    }

    public bool IsProvinceNeighbourToCountry(IPlayer player, int provinceId) => player.IsNeighbourOf(battle.GetProvinceBy(provinceId));
}
