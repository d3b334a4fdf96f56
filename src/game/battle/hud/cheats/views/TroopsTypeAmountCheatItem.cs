namespace MapRoom.Hud;

public sealed class TroopsTypeAmountCheatItem : View
{
    private TextLabel unitTypeLabel = null!, amountLabel = null!;
    private Plate addButton = null!, removeButton = null!;

    /// <summary>Requests a new value; the panel validates it.</summary>
    public event Action<TroopsTypeAmountCheatItem, int>? OnValueChanged;

    public int value { get; private set; }

    public void ShowUnitType(string unitType) => unitTypeLabel.Text = unitType;

    public void AllowAdding(bool isAllowed) => addButton.Enabled = isAllowed;

    public void UpdateValue(int newValue)
    {
        value = Math.Max(0, newValue);
        amountLabel.Text = value.ToText();
        removeButton.Enabled = value > 0;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        addButton.Click += (_, _) => OnValueChanged?.Invoke(this, value + 1);
        removeButton.Click += (_, _) => OnValueChanged?.Invoke(this, value - 1);
    }
}
