namespace MapRoom.BattleView;

public sealed class ShadowedProvincesSegmentsRenderer : BaseObject, IShadowedProvincesSegmentsRenderer
{
    private readonly HashSet<int> _shadowedProvinces = [];

    /// <summary>Raised when other provinces are marked.</summary>
    public event Action? OnChanged;

    public IReadOnlyCollection<int> shadowedProvinces => _shadowedProvinces;

    public void ShadowProvincesBorders(IReadOnlyList<int> provincesIds, bool shadow)
    {
        for (var i = 0; i < provincesIds.Count; i++)
            if (shadow)
                _shadowedProvinces.Add(provincesIds[i]);
            else
                _shadowedProvinces.Remove(provincesIds[i]);
        OnChanged?.Invoke();
    }
}
