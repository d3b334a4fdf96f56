using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>
/// A field to type in, for the developers' panels. A click or Tab gives it the focus; <see cref="KeyboardFocus"/> hands it the keys.
/// </summary>
public sealed class TextInput : Plate
{
    private const char Backspace = '\b';
    private const string Caret = "|";
    private readonly TextLabel _label = new() { IsVerbatim = true, Wrap = true, VerticalAlignment = VerticalAlignment.Center };
    private string _text = "";

    public TextInput() : base("input") => Content = _label;

    public string Text
    {
        get => _text;
        set
        {
            _text = value;
            Show();
        }
    }

    public bool IsReadOnly { get; set; }

    internal override bool HasFocusRing
    {
        get => base.HasFocusRing;
        set
        {
            base.HasFocusRing = value;
            Show();
        }
    }

    /// <summary>Backspace arrives as a character too, so that it keeps its order and repeats like letters.</summary>
    internal void Type(char character)
    {
        if (IsReadOnly)
            return;
        if (character == Backspace)
            Text = _text[..Math.Max(0, _text.Length - 1)];
        else if (!char.IsControl(character) && !char.IsSurrogate(character))
            Text += character;
    }

    private void Show() => _label.Text = HasFocusRing && !IsReadOnly ? _text + Caret : _text;
}
