namespace MapRoom.Hud;

/// <summary>A button at the screen's edge with the number of candidates beyond it.</summary>
public sealed class ProvinceSelectorMoveToButton : View
{
    private ProvinceSelectorCameraMoveDirection movingDirection = ProvinceSelectorCameraMoveDirection.Left;
    private TextLabel label = null!;
    private int? _provincesTotal;

    public event ProvinceSelectorCameraMovedToDelegate? OnMoveGameCameraTo;

    /// <summary>Called in every frame of a camera move.</summary>
    public void SetLabel(int provincesTotal)
    {
        if (provincesTotal == _provincesTotal)
            return;
        _provincesTotal = provincesTotal;
        label.Text = provincesTotal.ToText();
        SetActive(provincesTotal > 0);
    }

    public void ProcessClick() => OnMoveGameCameraTo?.Invoke(movingDirection);

    protected override void OnCreated()
    {
        base.OnCreated();
        ((Plate)Root).Click += (_, _) => ProcessClick();
    }
}
