namespace MapRoom.World;

/// <summary>-1 when the user has cancelled.</summary>
public delegate void ProvinceSelectedDelegate(int selectedProvinceId);
public delegate void EndSelectionDelegate();

/// <summary>Lets the user pick one of some provinces on the map, in place of the HUD.</summary>
public interface IProvinceSelector
{
    const int NoProvince = -1;

    /// <summary>Close your own window first. The callback runs exactly once, after the HUD is restored.</summary>
    void ShowFor(IReadOnlyList<int> provinces, ProvinceSelectedDelegate selectedCallback);
}
