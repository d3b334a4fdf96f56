using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Myra.Graphics2D.UI.Styles;

namespace MapRoom.Engine.Gui;

/// <summary>
/// Text in one of the fonts of style.xml. It shows a text as it is, or a term with its named parameters in the player's
/// language. Both may hold the tags of the game's texts.
/// </summary>
public class TextLabel(string style = Stylesheet.DefaultStyleName) : Label(style), IReworded
{
    private const string Usual = "text";
    private readonly Dictionary<string, string> _parameters = [];
    private string _source = "";
    private string? _term;
    private bool _isOnPaper;

    public Tone Tone { get; set; }

    /// <summary>For typed text: no tags are read and no digits grouped.</summary>
    internal bool IsVerbatim { get; init; }

    public new string Text
    {
        get => _source;
        set
        {
            _term = null;
            Show(value);
        }
    }

    /// <summary>The term whose translation is shown; null when the text is not localised.</summary>
    public string? Term
    {
        get => _term;
        set
        {
            _term = value;
            ShowAgain();
        }
    }

    /// <summary>"@term", or the text itself: how templates and tooltips write it.</summary>
    internal string Written
    {
        set
        {
            if (value.StartsWith('@'))
                Term = value[1..];
            else
                Text = value;
        }
    }

    /// <summary>Fills {[NAME]} in the term. A value that is a term itself is translated. Earlier values of other names stay.</summary>
    public void SetParameter(string name, string value)
    {
        _parameters[name] = value;
        ShowAgain();
    }

    public void ShowAgain()
    {
        Font = Skin.Current.Fonts[StyleName is null or "" ? Usual : StyleName];
        Show(_term == null ? _source : Wording.Fill(_term, _parameters));
    }

    public override void InternalRender(RenderContext context)
    {
        TextColor = Skin.Current.Inks.Of(this, Tone);
        FollowGround();
        base.InternalRender(context);
    }

    /// <summary>The background's colour is known only at render time.</summary>
    private void FollowGround()
    {
        var isOnPaper = Skin.Current.Inks.IsPaper(this);
        if (isOnPaper == _isOnPaper)
            return;
        _isOnPaper = isOnPaper;
        Show(_source);
    }

    private void Show(string text)
    {
        _source = IsVerbatim ? text : Skin.Current.Texts.Grammar.Apply(text);
        base.Text = IsVerbatim ? Markup.Escape(_source) : Format(_source);
    }

    private string Format(string text)
    {
        var shown = Wording.Group(Skin.Current.IsCapital(StyleName) ? Markup.ToCapitals(text) : text);
        var boldFont = Skin.Current.BoldOf(StyleName);
        var bound = BoundWords.ClaimRoom(Markup.BindMarks(shown), Font, boldFont == null ? Font : Skin.Current.Fonts[boldFont]);
        return Markup.ToCommands(Markup.UseGreen(bound, Skin.Current.Inks.Of(this, Tone.Good)), boldFont, _isOnPaper);
    }
}
