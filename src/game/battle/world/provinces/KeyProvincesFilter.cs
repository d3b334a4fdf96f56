namespace MapRoom.World;

/// <summary>Key provinces that are still, or again, in the hands of their first owner.</summary>
public sealed class KeyProvincesFilter(IProvincesRepository provincesRepository, IPlayersRepository playersRepository)
    : BaseObject, IProvincesFilter
{
    public const string FILTER_ID = "key";

    public bool IsProvinceFits(int provinceId)
    {
        var province = provincesRepository.GetProvinceBy(provinceId);
        return province.isKey && playersRepository.GetPlayerByCountryId(province.initialOwnerCountryId)?.IsOwnerOf(provinceId) == true;
    }
}
