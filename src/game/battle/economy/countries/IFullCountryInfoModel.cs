using MapRoom.Hud;

namespace MapRoom.Economy;

public interface IFullCountryInfoModel : IBaseCountryInfoModel
{
    ICountryStatisticsInfo GetStatisticsInfoFor(int countryId);

    ICountryDiplomacyRelationsInfo GetDiplomacyRelationsInfoFor(int countryId);
}
