/*
 * Combines a stored choice, true by default, with the device's level: Low hides the decals
 * whatever was chosen.
 */
namespace MapRoom.Framework;

public sealed class DecalsVisibilityStateProvider(IDevicePerformanceLevelProvider devicePerformance, Store store)
    : BaseObject, IDecalsVisibilityStateProvider
{
    private const string VisibleKey = "Q_SDOBM";

    public bool canSwitchDecalsVisibility => devicePerformance.level != DevicePerformanceLevel.Low;

    public bool areDecalsVisible => canSwitchDecalsVisibility && isChosen;

    private bool isChosen => store.Get(VisibleKey, true);

    /// <summary>
    /// Flips the stored choice, not the visible state, so it also changes on a Low device.
    /// </summary>
    public void SwitchVisibilityState() => store.Set(VisibleKey, !isChosen);
}
