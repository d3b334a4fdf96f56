namespace MapRoom.World;

/// <summary>The places of a province's troops and port. The signs of its kinds find their own below its name.</summary>
public readonly record struct ProvinceObjectsLayout(ProvinceObjectLocation troopsIconsLocation, ProvinceObjectLocation portIconsLocation);
