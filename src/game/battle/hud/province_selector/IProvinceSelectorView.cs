namespace MapRoom.Hud;

public delegate void ProvinceSelectionCancelledDelegate();
public delegate void ProvinceSelectorCameraMovedToDelegate(ProvinceSelectorCameraMoveDirection direction);

public interface IProvinceSelectorView
{
    event ProvinceSelectorCameraMovedToDelegate OnMoveGameCameraTo;

    void Show(ProvinceSelectionCancelledDelegate cancelledCallback);

    void UpdateMoveToProvincesControls(
        int invisibleAtLeftSide, int invisibleAtRightSide, int invisibleAtTopSide, int invisibleAtBottomSide);

    void Hide();
}
