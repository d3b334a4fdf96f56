namespace MapRoom.World;

/// <summary>Where the provinces' names stand: an asset such as "map/europe/names".</summary>
public sealed record ProvincesNamesLayout(ProvinceNamePlace[] provinces);
