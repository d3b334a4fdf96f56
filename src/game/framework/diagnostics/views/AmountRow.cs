namespace MapRoom.Framework;

/// <summary>A row of a debug panel: a number to type, and buttons that add and remove that much.</summary>
public sealed class AmountRow : View
{
    // Settings of the template.
    private string caption = "";
    private bool canRemove = true;

    private TextLabel captionLabel = null!;
    private TextInput input = null!;
    private Plate add = null!, remove = null!;

    /// <summary>Negative for a removal; null when the text is no integer.</summary>
    public event Action<int?>? OnApplied;

    private int? amount => int.TryParse(input.Text, CultureInfo.InvariantCulture, out var number) ? number : null;

    protected override void OnCreated()
    {
        base.OnCreated();
        captionLabel.Text = caption;
        remove.Enabled = canRemove;
        add.Click += (_, _) => OnApplied?.Invoke(amount);
        remove.Click += (_, _) => OnApplied?.Invoke(-amount);
    }
}
