namespace MapRoom.Hud;

public delegate void InvisibleProvincesAmountChangedDelegate(
    int atLeftSideAmount, int atRightSideAmount, int atTopSideAmount, int atBottomSideAmount);

/// <summary>Counts the candidates out of sight and flies to them.</summary>
public interface IProvinceSelectorCamera
{
    /// <summary>A province beyond a corner counts for both of its sides.</summary>
    event InvisibleProvincesAmountChangedDelegate OnInvisibleProvincesAmountChanged;

    /// <summary>Flies to the nearest of them.</summary>
    void SetTargetProvinces(IReadOnlyList<int> provincesIds);

    void MoveToNearestHiddenProvinceAt(ProvinceSelectorCameraMoveDirection direction);

    void ClearTargetProvinces();
}
