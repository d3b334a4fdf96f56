namespace MapRoom.Hud;

public interface IProvinceSelectorModel
{
    event InvisibleProvincesAmountChangedDelegate OnInvisibleProvincesAmountChanged;

    void ListenForUserInput(IReadOnlyList<int> provinces, ProvinceSelectedDelegate selectedCallback);

    void MoveGameCameraToNearestHiddenProvinceAt(ProvinceSelectorCameraMoveDirection direction);

    void StopListenForUserInput();
}
