namespace MapRoom.Framework;

/// <summary>A view whose root is a plate: a row, a card or a tab that can be clicked and selected.</summary>
public abstract class PlateView<TSelf> : View where TSelf : PlateView<TSelf>
{
    public event Action<TSelf>? OnClick;

    public bool isSelected => plate.Selected;

    protected Plate plate => (Plate)Root;

    public void SetSelected(bool isSelected) => plate.Selected = isSelected;

    protected override void OnCreated()
    {
        base.OnCreated();
        plate.Click += (_, _) => OnClick?.Invoke((TSelf)this);
    }
}
