namespace MapRoom.World;

public interface IBaseCountryInfoModel
{
    ICountryDetailedInfo GetMainInfoFor(int countryId);

    string GetKeyFeatureDescriptionId(int countryId, int keyFeatureIndex);
}
