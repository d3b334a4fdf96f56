namespace MapRoom.Engine.Gui;

/// <summary>On or off; the picture shows both by place and sign, not only by colour. Who handles the click sets it.</summary>
public sealed class Switch() : Plate("switchOff")
{
    private bool _isOn;

    public bool IsOn
    {
        get => _isOn;
        set => this.SetLook((_isOn = value) ? "switchOn" : "switchOff");
    }

    /// <summary>For a switch that holds its state itself.</summary>
    public void FlipOnClick(Action<bool>? changed = null) => Click += (_, _) =>
    {
        IsOn = !IsOn;
        changed?.Invoke(IsOn);
    };
}
