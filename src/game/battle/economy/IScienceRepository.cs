namespace MapRoom.Economy;

public interface IScienceRepository
{
    ICountryScience GetScienceFor(int countryId);
}
