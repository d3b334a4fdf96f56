namespace MapRoom.World;

public interface IProvinceInfoAccessCountryRelationsValidator
{
    bool CanAccessEachOtherTroopsInfo(int countryId1, int countryId2);
}
