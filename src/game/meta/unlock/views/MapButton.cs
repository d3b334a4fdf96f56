namespace MapRoom.Meta;

public sealed class MapButton : View
{
    private string map = "";
    private TextLabel mapNameLabel = null!;
    private Picture lockedMask = null!;

    public event Action<MapButton>? OnClick;

    public string mapType => map;
    public string mapNameId => mapNameLabel.Term ?? "";
    public bool isSelected => plate.Selected;
    public bool isLocked => lockedMask.Visible;

    private Plate plate => (Plate)Root;

    public void SetLocked(bool locked)
    {
        lockedMask.Visible = locked;
        mapNameLabel.Tone = locked ? Tone.Second : Tone.Main;
    }

    public void SetSelected(bool selected) => plate.Selected = selected;

    protected override void OnCreated()
    {
        base.OnCreated();
        plate.Click += (_, _) => OnClick?.Invoke(this);
    }
}
