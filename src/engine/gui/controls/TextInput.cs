using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>A field to type in. A click or Tab gives it the focus; <see cref="KeyboardFocus"/> hands it the keys.</summary>
public sealed class TextInput : Plate
{
    private const char Backspace = '\b', Delete = '\x7f';
    private const string CaretSign = "|";
    private readonly TextLabel _label = new() { IsVerbatim = true, Wrap = true, VerticalAlignment = VerticalAlignment.Center };
    private string _text = "";
    private int _caret;

    public TextInput() : base("input") => Content = _label;

    public string Text
    {
        get => _text;
        set => Show(value, caret: value.Length);
    }

    public bool IsReadOnly { get; set; }

    internal override bool HasFocusRing
    {
        get => base.HasFocusRing;
        set
        {
            base.HasFocusRing = value;
            Show(_text, caret: _text.Length);
        }
    }

    internal void MoveCaret(int characters) => Show(_text, Math.Clamp(_caret + characters, 0, _text.Length));

    /// <summary>Backspace and Delete arrive as characters too, so that they keep their order and repeat like letters.</summary>
    internal void Type(char character)
    {
        if (IsReadOnly)
            return;
        if (character == Backspace && _caret > 0)
            Show(_text.Remove(_caret - 1, 1), _caret - 1);
        else if (character == Delete && _caret < _text.Length)
            Show(_text.Remove(_caret, 1), _caret);
        else if (!char.IsControl(character) && !char.IsSurrogate(character))
            Show(_text.Insert(_caret, character.ToString()), _caret + 1);
    }

    private void Show(string text, int caret)
    {
        _text = text;
        _caret = caret;
        _label.Text = HasFocusRing && !IsReadOnly ? text.Insert(caret, CaretSign) : text;
    }
}
