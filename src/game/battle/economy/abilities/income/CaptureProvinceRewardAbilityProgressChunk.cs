namespace MapRoom.Economy;

public sealed class CaptureProvinceRewardAbilityProgressChunk(IBattle battle)
    : BaseObject, ICaptureProvinceRewardAbilityProgress, IBattleProgressChunk
{
    private readonly OrderedDictionary<int, List<int>> _capturedProvincesByCountry = [];

    public string progressChunkId => "captured_provinces_ability";

    public void AddCapturedProvince(int countryId, int provinceId) => ProvincesOf(countryId).Add(provinceId);

    public bool IsProvinceAlreadyCaptured(int countryId, int provinceId) =>
        _capturedProvincesByCountry.TryGetValue(countryId, out var provinces) && provinces.Contains(provinceId);

    public byte[] GetInternalProgressChunkState() => SavedState.Write(writer =>
    {
        writer.Write(_capturedProvincesByCountry.Count);
        foreach (var (countryId, provinces) in _capturedProvincesByCountry)
        {
            writer.Write(countryId);
            writer.WriteNumbers(provinces);
        }
    });

    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        var reader = SavedState.Read(save);
        _capturedProvincesByCountry.Clear();
        for (var countries = reader.ReadCount(2 * sizeof(int)); countries > 0; countries--)
        {
            var provinces = ProvincesOf(reader.ReadCountryId(battle));
            for (var left = reader.ReadCount(sizeof(int)); left > 0; left--)
                provinces.Add(reader.ReadProvinceId(battle));
        }
    }

    private List<int> ProvincesOf(int countryId) =>
        _capturedProvincesByCountry.TryGetValue(countryId, out var known) ? known : _capturedProvincesByCountry[countryId] = [];
}
