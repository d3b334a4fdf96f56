namespace MapRoom.BattleView;

public sealed class ProvincesMarks : BaseObject, IProvincesMarks
{
    private readonly Dictionary<int, ProvinceMark> _marks = [];

    public event Action? OnChanged;

    /// <summary>How bright the shining provinces are, from 0 to 1.</summary>
    public float brightness { get; private set; }

    public ProvinceMark? GetMark(int provinceId) => _marks.TryGetValue(provinceId, out var mark) ? mark : null;

    public void Mark(IReadOnlyList<int> provincesIds, ProvinceMark mark)
    {
        for (var i = 0; i < provincesIds.Count; i++)
            _marks[provincesIds[i]] = mark;
        OnChanged?.Invoke();
    }

    public void Shine(int provinceId, float brightness)
    {
        this.brightness = brightness;
        Mark([provinceId], ProvinceMark.Shining);
    }

    public void Unmark(IReadOnlyList<int> provincesIds)
    {
        for (var i = 0; i < provincesIds.Count; i++)
            _marks.Remove(provincesIds[i]);
        OnChanged?.Invoke();
    }
}
