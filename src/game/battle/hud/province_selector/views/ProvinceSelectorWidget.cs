namespace MapRoom.Hud;

public sealed class ProvinceSelectorWidget : GuiWidget
{
    private ProvinceSelectorMoveToButton moveToLeftButton = null!, moveToRightButton = null!;
    private ProvinceSelectorMoveToButton moveToTopButton = null!, moveToBottomButton = null!;
    private Plate cancel = null!;

    public event ProvinceSelectionCancelledDelegate? OnSelectionCancelled;
    public event ProvinceSelectorCameraMovedToDelegate? OnMoveGameCameraTo;

    public void Show() => Open();

    public void Hide() => Close();

    public void UpdateMoveToProvincesControls(int left, int right, int top, int bottom)
    {
        moveToLeftButton.SetLabel(left);
        moveToRightButton.SetLabel(right);
        moveToTopButton.SetLabel(top);
        moveToBottomButton.SetLabel(bottom);
    }

    public void CancelButtonClicked() => OnSelectionCancelled?.Invoke();

    protected override void OnCreated()
    {
        base.OnCreated();
        cancel.Click += (_, _) => CancelButtonClicked();
        foreach (var button in new[] { moveToLeftButton, moveToRightButton, moveToTopButton, moveToBottomButton })
            button.OnMoveGameCameraTo += direction => OnMoveGameCameraTo?.Invoke(direction);
    }
}
