namespace MapRoom.Meta;

public sealed class MapButton : PlateView<MapButton>
{
    private string map = "", nameId = "";
    private TextLabel mapNameLabel = null!;
    private Picture lockedMask = null!;

    public string mapType => map;
    public string mapNameId => nameId;
    public bool isLocked => lockedMask.Visible;

    public void SetLocked(bool locked)
    {
        lockedMask.Visible = locked;
        mapNameLabel.Tone = locked ? Tone.Second : Tone.Main;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        mapNameLabel.Term = nameId;
    }
}
