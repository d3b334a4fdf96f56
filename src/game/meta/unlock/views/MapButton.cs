namespace MapRoom.Meta;

public sealed class MapButton : PlateView<MapButton>
{
    private string map = "";
    private TextLabel mapNameLabel = null!;
    private Picture lockedMask = null!;

    public string mapType => map;
    public string mapNameId => mapNameLabel.Term ?? "";
    public bool isLocked => lockedMask.Visible;

    public void SetLocked(bool locked)
    {
        lockedMask.Visible = locked;
        mapNameLabel.Tone = locked ? Tone.Second : Tone.Main;
    }
}
