namespace MapRoom.World;

public sealed class LandProvincesFilter(IProvincesRepository provincesRepository) : BaseObject, IProvincesFilter
{
    public const string FILTER_ID = "land";

    public bool IsProvinceFits(int provinceId) => !provincesRepository.GetProvinceBy(provinceId).isOcean;
}
