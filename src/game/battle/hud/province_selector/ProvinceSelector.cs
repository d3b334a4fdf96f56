namespace MapRoom.Hud;

public sealed class ProvinceSelector : BaseObject, IProvinceSelector
{
    private readonly IProvinceSelectorModel _model;
    private readonly IProvinceSelectorView _view;
    private readonly ISelectedProvince _selectedProvince;

    public ProvinceSelector(IProvinceSelectorModel model, IProvinceSelectorView view, ISelectedProvince selectedProvince)
    {
        (_model, _view, _selectedProvince) = (model, view, selectedProvince);
        model.OnInvisibleProvincesAmountChanged += view.UpdateMoveToProvincesControls;
        view.OnMoveGameCameraTo += model.MoveGameCameraToNearestHiddenProvinceAt;
    }

    public void ShowFor(IReadOnlyList<int> provinces, ProvinceSelectedDelegate selectedCallback)
    {
        _selectedProvince.Clear();
        _view.Show(() => Close(IProvinceSelector.NoProvince, selectedCallback));
        _model.ListenForUserInput(provinces, provinceId => Close(provinceId, selectedCallback));
    }

    private void Close(int provinceId, ProvinceSelectedDelegate selectedCallback)
    {
        _model.StopListenForUserInput();
        _view.Hide();
        selectedCallback(provinceId);
    }
}
