namespace MapRoom.Playback;

/// <summary>One figure that moves for a group of units.</summary>
internal sealed record RelocationAnimation(
    bool instantRelocation,
    int fromProvinceId,
    int toProvinceId,
    TroopsUnitType unitType,
    TroopsSetType troopsSet,
    int unitLevel);
