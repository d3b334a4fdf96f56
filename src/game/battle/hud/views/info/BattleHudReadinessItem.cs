namespace MapRoom.Hud;

public sealed class BattleHudReadinessItem : BattleHudInfoPanelItemElement
{
    private TextLabel readiness = null!;
    private Picture icon = null!;
    private string[] readinessColorSettings = [];
    private ReadinessColorSettings[] _colors = [];

    public override string hintId => "battle/ID_BATTLE_HUD_READINESS_INFO";

    public void Show(int percent)
    {
        readiness.Text = $"{percent}%";
        readiness.Tone = icon.Tone = (Array.Find(_colors, band => percent <= band.maxReadiness) ?? _colors[^1]).color;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _colors = Array.ConvertAll(readinessColorSettings, ReadinessColorSettings.Parse);
    }
}
