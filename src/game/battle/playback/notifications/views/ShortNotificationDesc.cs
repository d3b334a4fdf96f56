using Microsoft.Xna.Framework;

namespace MapRoom.Playback;

public delegate void ShortDescriptionLaidOutDelegate(bool canBeExpanded);

/// <summary>Shows the first line of a text. Whether there are more is known only once it has a width.</summary>
public sealed class ShortNotificationDesc : View, IUpdatable
{
    private const int AnyHeight = int.MaxValue / 2;

    private TextLabel description = null!;
    private int _measuredWidth;

    public event ShortDescriptionLaidOutDelegate? OnLayoutChanged;

    public void SetDescription(string text)
    {
        description.Text = text;
        _measuredWidth = 0;
    }

    public void Update(float seconds)
    {
        var (width, lineHeight) = Root.Bounds.Size;
        if (width == _measuredWidth)
            return;
        _measuredWidth = width;
        OnLayoutChanged?.Invoke(description.Measure(new Point(width, AnyHeight)).Y > lineHeight * 3 / 2);
    }
}
