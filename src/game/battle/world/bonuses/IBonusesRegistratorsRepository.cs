namespace MapRoom.World;

public interface IBonusesRegistratorsRepository<out R> where R : class
{
    /// <summary>None for the guerrillas and for countries without a player.</summary>
    R? GetRegistatorForCountry(int countryId);
}
