namespace MapRoom.BattleView;

/// <summary>The names of one country: one in each of its regions. The regions take turns, one angle each.</summary>
public sealed class CountryName(int countryId)
{
    /// <summary>Degrees, in the order in which they are tried.</summary>
    private static readonly float[] PossibleAngles = [0, -45, 45, -25, 25, -40, 40, -30, 30, -35, 35];

    private const float GoodFontSize = 0.5f;

    private int _pendingRegion;

    public int countryId { get; } = countryId;

    public IReadOnlyList<CountryRegion> regions { get; private set; } = [];

    public bool isCompleted => regions.All(HasRequiredQuality);

    public void SetRegions(IReadOnlyList<CountryRegion> newRegions)
    {
        regions = newRegions;
        _pendingRegion = 0;
    }

    /// <summary>Tries the next angle in the region whose turn it is.</summary>
    public void Improve(LabelRectangleSearch search, string text, float terrainScale)
    {
        var region = regions[_pendingRegion];
        var found = search.Find(region.outline, region.holes, PossibleAngles[region.triedAngles++]);
        if (found.area > region.labelArea)
        {
            region.label = CountryLabel.Fit(text, found, terrainScale);
            region.labelArea = found.area;
        }
        do
            _pendingRegion = (_pendingRegion + 1) % regions.Count;
        while (HasRequiredQuality(regions[_pendingRegion]) && regions[_pendingRegion] != region);
    }

    private static bool HasRequiredQuality(CountryRegion region) =>
        region.label is { fontSizeFraction: >= GoodFontSize } || region.triedAngles == PossibleAngles.Length;
}
