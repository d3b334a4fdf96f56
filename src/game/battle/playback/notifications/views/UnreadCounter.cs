namespace MapRoom.Playback;

/// <summary>A red badge that is there only while something is unread.</summary>
public sealed class UnreadCounter : View
{
    private TextLabel amountText = null!;

    public void SetAmount(int amount)
    {
        Root.Visible = amount > 0;
        amountText.Text = amount.ToText();
    }
}
