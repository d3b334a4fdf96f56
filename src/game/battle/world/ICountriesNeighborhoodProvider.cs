namespace MapRoom.World;

public interface ICountriesNeighborhoodProvider
{
    bool IsCountriesNeighbors(IPlayer player1, IPlayer player2);

    bool IsProvinceNeighbourToCountry(IPlayer player, int provinceId);
}
