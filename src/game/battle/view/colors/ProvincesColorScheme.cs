namespace MapRoom.BattleView;

public sealed class ProvincesColorScheme : BaseObject, IProvincesColorScheme
{
    private readonly ProvincesColorsRepository _repository;
    private readonly Dictionary<int, Rgba> _changed = [];

    public ProvincesColorScheme(ProvincesColorsRepository repository)
    {
        _repository = repository;
        repository.OnProvincesBasesColorChanged += newColors => OnProvincesColorChanged?.Invoke(newColors);
    }

    public event ProvincesColorChangedDelegate? OnProvincesColorChanged;

    public void SetProvinceColor(int provinceId, Rgba color)
    {
        _changed.Clear();
        _changed[provinceId] = color;
        OnProvincesColorChanged?.Invoke(_changed);
    }

    public void SetProvincesColors(IReadOnlyList<int> provincesIds, Rgba color)
    {
        _changed.Clear();
        for (var i = 0; i < provincesIds.Count; i++)
            _changed[provincesIds[i]] = color;
        OnProvincesColorChanged?.Invoke(_changed);
    }

    public void ResetProvinceColor(int provinceId) => SetProvinceColor(provinceId, _repository.GetProvinceOrdinaryColor(provinceId));

    public void ResetProvincesColors(IReadOnlyList<int> provincesIds)
    {
        _changed.Clear();
        for (var i = 0; i < provincesIds.Count; i++)
            _changed[provincesIds[i]] = _repository.GetProvinceOrdinaryColor(provincesIds[i]);
        OnProvincesColorChanged?.Invoke(_changed);
    }
}
