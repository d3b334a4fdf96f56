namespace MapRoom.BattleView;

public sealed class ProvincesColorScheme : BaseObject, IProvincesColorScheme
{
    private readonly ProvincesColorsRepository _repository;
    private readonly Dictionary<int, Rgba> _marks = [], _changed = [];

    public ProvincesColorScheme(ProvincesColorsRepository repository)
    {
        _repository = repository;
        repository.OnProvincesBasesColorChanged += ChangeBaseColors;
    }

    public event ProvincesColorChangedDelegate? OnProvincesColorChanged;

    /// <summary>The colour that lies over the province's own one for a while; clear when there is none.</summary>
    public Rgba GetMark(int provinceId) => _marks.GetValueOrDefault(provinceId);

    public void SetProvinceColor(int provinceId, Rgba color) => SetProvincesColors([provinceId], color);

    public void SetProvincesColors(IReadOnlyList<int> provincesIds, Rgba color)
    {
        _changed.Clear();
        for (var i = 0; i < provincesIds.Count; i++)
            _changed[provincesIds[i]] = _marks[provincesIds[i]] = color;
        OnProvincesColorChanged?.Invoke(_changed);
    }

    public void ResetProvinceColor(int provinceId) => ResetProvincesColors([provinceId]);

    public void ResetProvincesColors(IReadOnlyList<int> provincesIds)
    {
        _changed.Clear();
        for (var i = 0; i < provincesIds.Count; i++)
        {
            _marks.Remove(provincesIds[i]);
            _changed[provincesIds[i]] = _repository.GetProvinceOrdinaryColor(provincesIds[i]);
        }
        OnProvincesColorChanged?.Invoke(_changed);
    }

    /// <summary>A zoom or a new owner changes what lies below the marks, and the player may still be choosing among them.</summary>
    private void ChangeBaseColors(IReadOnlyDictionary<int, Rgba> newColors)
    {
        _changed.Clear();
        foreach (var (provinceId, color) in newColors)
            _changed[provinceId] = _marks.GetValueOrDefault(provinceId, color);
        OnProvincesColorChanged?.Invoke(_changed);
    }
}
