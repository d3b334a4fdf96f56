namespace MapRoom.World;

/// <summary>How healthy a unit is, by length and colour.</summary>
public sealed class TroopsUnitHealthBar : View
{
    private string[] healthBarColors = [];
    private TroopsUnitHealthBarColor[] _colors = [];

    public Tone fillColor { get; private set; }

    public void FillWith(float os, float osFraction)
    {
        fillColor = (Array.Find(_colors, band => os >= band.minHealthLevel && os <= band.maxHealthLevel) ?? _colors[^1]).barColor;
        var bar = (Bar)Root;
        bar.SetLook(fillColor switch
        {
            Tone.Good => "good",
            Tone.Warn => "warn",
            _ => "bad",
        });
        bar.Fraction = osFraction;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _colors = Array.ConvertAll(healthBarColors, TroopsUnitHealthBarColor.Parse);
    }
}
