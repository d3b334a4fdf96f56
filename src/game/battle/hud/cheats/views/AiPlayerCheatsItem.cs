namespace MapRoom.Hud;

public sealed class AiPlayerCheatsItem : View
{
    private TextLabel countryName = null!;
    private Switch skipMovesToggle = null!, showTroopsDataToggle = null!;
    private Switch showTroopsMovesToggle = null!, enableManualCommandsActivationToggle = null!;

    public bool skipMoveActivated => skipMovesToggle.IsOn;
    public bool showTroopsDataActivated => showTroopsDataToggle.IsOn;
    public bool showTroopsMovesActivated => showTroopsMovesToggle.IsOn;
    public bool manualCommandsApplyActivated => enableManualCommandsActivationToggle.IsOn;

    public void ShowCountry(string name) => countryName.Text = name;

    public void ActivateSkipMoveCheat(bool isOn) => skipMovesToggle.IsOn = isOn;
    public void ActivateShowTroopsDataCheat(bool isOn) => showTroopsDataToggle.IsOn = isOn;
    public void ActivateShowTroopsMoveCheat(bool isOn) => showTroopsMovesToggle.IsOn = isOn;
    public void ActivateManualCommandsApplyCheat(bool isOn) => enableManualCommandsActivationToggle.IsOn = isOn;

    protected override void OnCreated()
    {
        base.OnCreated();
        skipMovesToggle.FlipOnClick();
        showTroopsDataToggle.FlipOnClick();
        showTroopsMovesToggle.FlipOnClick();
        enableManualCommandsActivationToggle.FlipOnClick();
    }
}
