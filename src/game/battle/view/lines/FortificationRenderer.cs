/*
 * Holds each border that has strongpoints once, with a flag for whether it is seen.
 * FillFortificationSegments must run first, since MakeBoundaryVisibleBetween only changes borders
 * already known. Listeners of OnChanged then read visibleBoundaries again.
 */
namespace MapRoom.BattleView;

/// <summary>
/// The strongpoints along the borders of armed provinces. Those between two armed provinces come and go with the owners,
/// those towards any other province stay.
/// </summary>
public sealed class FortificationRenderer : BaseObject, IFortificationRenderer
{
    private readonly Dictionary<(int SmallerId, int LargerId), bool> _boundaries = [];

    /// <summary>Raised when other boundaries are to be seen.</summary>
    public event Action? OnChanged;

    public IEnumerable<(int SmallerId, int LargerId)> visibleBoundaries
    {
        get
        {
            foreach (var (boundary, isVisible) in _boundaries)
                if (isVisible)
                    yield return boundary;
        }
    }

    public void FillFortificationSegments(IProvincesPropertiesConfig provincesConfig, IProvincesSegmentsConfig segmentsConfig)
    {
        // Only armed provinces are walked. A border between two of them is added from both sides,
        // with the same key and the same result.
        for (var i = 0; i < provincesConfig.provincesTotal; i++)
            if (provincesConfig.GetProvinceDataAt(i) is { provinceArmed: true } province)
                foreach (var segment in segmentsConfig.GetFor(province.provinceId))
                    Add(province, provincesConfig.GetProvinceDataBy(segment.neighbourProvinceId));
        OnChanged?.Invoke();
    }

    public void ClearFortificationSegments() => _boundaries.Clear();

    public void MakeBoundaryVisibleBetween(int provinceId1, int provinceId2, bool visible)
    {
        var boundary = Order(provinceId1, provinceId2);
        // Unknown borders are ignored and an unchanged flag raises no event, so a sync of the
        // whole map causes no needless redraws.
        if (!_boundaries.TryGetValue(boundary, out var isVisible) || isVisible == visible)
            return;
        _boundaries[boundary] = visible;
        OnChanged?.Invoke();
    }

    private void Add(ProvinceData province, ProvinceData? neighbour)
    {
        if (neighbour == null)
            return;
        // Hidden at the start only if both provinces are armed and have the same initial owner; a
        // border with an unarmed neighbour starts visible.
        var isInner = neighbour.provinceArmed && neighbour.initialOwnerCountryId == province.initialOwnerCountryId;
        _boundaries[Order(province.provinceId, neighbour.provinceId)] = !isInner;
    }

    /// <summary>
    /// Gives both directions one key: (7, 3) and (3, 7) become (3, 7).
    /// </summary>
    private static (int SmallerId, int LargerId) Order(int one, int other) => one < other ? (one, other) : (other, one);
}
