namespace MapRoom.Hud;

/// <summary>Swaps the HUD for the selector's window and back.</summary>
public sealed class ProvinceSelectorView(IBattleHud battleHud) : AsyncDataInitializer<IGuiWidgetLoader>, IProvinceSelectorView, IDisposable
{
    private ProvinceSelectorWidget? _widget;
    private ProvinceSelectionCancelledDelegate? _selectionCancelledCallback;

    public event ProvinceSelectorCameraMovedToDelegate? OnMoveGameCameraTo;

    public override IEnumerator LoadData(IGuiWidgetLoader loader)
    {
        loader.LoadWidget<ProvinceSelectorWidget>("prefab/ui/widget/battle_province_selector", lockUserInput: false, Connect);
        yield return new Until(() => _widget != null);
    }

    public void Show(ProvinceSelectionCancelledDelegate cancelledCallback)
    {
        _selectionCancelledCallback = cancelledCallback;
        battleHud.Hide();
        _widget?.Show();
    }

    public void UpdateMoveToProvincesControls(
        int invisibleAtLeftSide, int invisibleAtRightSide, int invisibleAtTopSide, int invisibleAtBottomSide) =>
        _widget?.UpdateMoveToProvincesControls(invisibleAtLeftSide, invisibleAtRightSide, invisibleAtTopSide, invisibleAtBottomSide);

    public void Hide()
    {
        _selectionCancelledCallback = null;
        _widget?.Hide();
        battleHud.Show();
    }

    public void Dispose() => _widget?.Dispose();

    private void Connect(ProvinceSelectorWidget widget)
    {
        _widget = widget;
        widget.OnSelectionCancelled += () => _selectionCancelledCallback?.Invoke();
        widget.OnMoveGameCameraTo += direction => OnMoveGameCameraTo?.Invoke(direction);
    }
}
