namespace MapRoom.Hud;

public sealed class ProvinceSelectorModel(
    IProvinceSelectorMapInputHandler mapInputHandler, IProvinceSelectorTargetsPointer targetsPointer, IProvinceSelectorCamera camera,
    PointedProvince pointedProvince)
    : BaseObject, IProvinceSelectorModel
{
    private IReadOnlyList<int> _targetProvinces = [];

    public event InvisibleProvincesAmountChangedDelegate OnInvisibleProvincesAmountChanged
    {
        add => camera.OnInvisibleProvincesAmountChanged += value;
        remove => camera.OnInvisibleProvincesAmountChanged -= value;
    }

    public void ListenForUserInput(IReadOnlyList<int> provinces, ProvinceSelectedDelegate selectedCallback)
    {
        _targetProvinces = provinces;
        mapInputHandler.ListenForUserTouch(provinceId =>
        {
            if (provinces.Contains(provinceId))
                selectedCallback(provinceId);
        });
        pointedProvince.choices = provinces;
        targetsPointer.ShowAt(provinces);
        camera.SetTargetProvinces(provinces);
    }

    public void MoveGameCameraToNearestHiddenProvinceAt(ProvinceSelectorCameraMoveDirection direction) =>
        camera.MoveToNearestHiddenProvinceAt(direction);

    public void StopListenForUserInput()
    {
        camera.ClearTargetProvinces();
        targetsPointer.HideAt(_targetProvinces);
        pointedProvince.choices = null;
        mapInputHandler.StopListenForUserTouch();
        _targetProvinces = [];
    }
}
