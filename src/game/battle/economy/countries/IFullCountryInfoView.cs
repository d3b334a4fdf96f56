using MapRoom.Hud;

namespace MapRoom.Economy;

public interface IFullCountryInfoView : ICountryInfoView
{
    void FillWithStatisticsInfo(ICountryStatisticsInfo info);

    void FillWithDiplomacyInfo(ICountryDiplomacyRelationsInfo info);
}
