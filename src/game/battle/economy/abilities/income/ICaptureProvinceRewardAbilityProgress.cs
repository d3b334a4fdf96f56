namespace MapRoom.Economy;

/// <summary>The provinces that bring a country no more reward.</summary>
public interface ICaptureProvinceRewardAbilityProgress
{
    void AddCapturedProvince(int countryId, int provinceId);

    bool IsProvinceAlreadyCaptured(int countryId, int provinceId);
}
