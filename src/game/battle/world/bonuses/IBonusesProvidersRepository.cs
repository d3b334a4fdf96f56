namespace MapRoom.World;

public interface IBonusesProvidersRepository<out P> where P : class
{
    /// <summary>None for the guerrillas and for countries without a player.</summary>
    P? GetProviderForCountry(int countryId);
}
