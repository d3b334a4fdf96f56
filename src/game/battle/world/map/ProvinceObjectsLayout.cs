using System.Numerics;

namespace MapRoom.World;

/// <summary>The places of a province's troops and icons.</summary>
public readonly record struct ProvinceObjectsLayout(
    ProvinceObjectLocation troopsIconsLocation,
    ProvinceObjectLocation portIconsLocation,
    ProvinceObjectLocation dockIconsLocation,
    ProvinceObjectLocation keyIconsLocation,
    ProvinceObjectLocation capitalIconsLocation,
    ProvinceObjectLocation strategicalIconsLocation,
    ProvinceObjectLocation airfieldIconsLocation,
    Vector2 armedIconPosition,
    Vector2 resourcesIconPosition);
