using System.Xml.Linq;
using FontStashSharp;
using FontStashSharp.RichText;
using MapRoom.Engine.Assets;
using MapRoom.Engine.Texts;
using Microsoft.Xna.Framework.Graphics;
using Myra;
using Myra.Graphics2D;
using Myra.Graphics2D.TextureAtlases;
using Myra.Graphics2D.UI;
using Myra.Graphics2D.UI.Styles;

namespace MapRoom.Engine.Gui;

/// <summary>Pictures, fonts, colours and the style sheet for one scale of the screen, and the words for the labels.</summary>
public sealed class Skin : IDisposable
{
    private const string Normal = "_normal", Selected = "_selected", Strong = ".strong", File = "style";
    private readonly Dictionary<IBrush, IBrush> _selected = [];
    private readonly Dictionary<TextureRegion, string> _frameNames = [];
    private readonly HashSet<string> _capitals;
    private readonly Stylesheet _styles;

    private Skin(ContentFolder content, TextBook texts, LargePictures largePictures, Lengths lengths, GraphicsDevice? device)
    {
        Texts = texts;
        LargePictures = largePictures;
        Lengths = lengths;
        Atlas = new SpriteAtlas(content, lengths.Scale, device);
        foreach (var (name, frame) in Atlas.Frames.Regions)
            _frameNames[frame] = name;
        var style = XElement.Load(content.Get(File, ".xml"));
        Fonts = FontRoles.Load(style.Element("Fonts")!, content, lengths.Scale);
        _capitals = [.. style.Element("Fonts")!.Elements().Where(static font => (bool?)font.Attribute("Capitals") ?? false)
            .Select(static font => (string)font.Attribute("Id")!)];
        Inks = new Inks(style.Element("Grounds")!, Frame);
        style.Element("Grounds")!.Remove();
        FindSelectedLooks(Atlas.Frames.Regions);
        _styles = new StyleReader(this).Read(style);
    }

    /// <summary>Controls read their style when they are constructed, so there is one skin at a time.</summary>
    public static Skin Current { get; private set; } = null!;

    public SpriteAtlas Atlas { get; }
    public Lengths Lengths { get; }
    public Inks Inks { get; }
    public TextBook Texts { get; }
    public LargePictures LargePictures { get; }
    public IReadOnlyDictionary<string, SpriteFontBase> Fonts { get; }

    /// <summary>Whether texts of this style are written in capitals.</summary>
    public bool IsCapital(string font) => _capitals.Contains(font);

    public static Skin Use(ContentFolder content, TextBook texts, LargePictures largePictures, Lengths lengths, GraphicsDevice? device)
    {
        Current = new Skin(content, texts, largePictures, lengths, device);
        Stylesheet.Current = Current._styles;
        MyraEnvironment.TooltipCreator = Tooltip;
        RichTextDefaults.FontResolver = name => Current.Fonts[name];
        RichTextDefaults.ImageResolver = name => new InlineIcon(Current, name);
        return Current;
    }

    public IBrush? SelectedLook(IBrush? normal) => normal == null ? null : _selected.GetValueOrDefault(normal);

    /// <summary>The font for coloured words: "reading.strong" belongs to "reading".</summary>
    public string? BoldOf(string font) => Fonts.ContainsKey(font + Strong) ? font + Strong : null;

    public TextureRegion Frame(string name) =>
        Atlas.Frames.Regions.TryGetValue(name, out var region) ? region : throw Unknown.Name("frame", name, Atlas.Frames.Regions.Keys);

    /// <summary>The name of a frame's picture; null for a plain colour.</summary>
    public string? NameOf(IBrush? brush) => brush is TextureRegion frame ? _frameNames.GetValueOrDefault(frame) : null;

    public void Dispose() => Atlas.Dispose();

    private static TextLabel Tooltip(Widget owner)
    {
        var label = new TextLabel("small") { Tag = owner, Tone = Tone.Second, Background = Current.Frame("tooltip") };
        label.Padding = Current.Lengths.Of(new Thickness(12, 8));
        label.Written = owner.Tooltip;
        return label;
    }

    private void FindSelectedLooks(Dictionary<string, TextureRegion> frames)
    {
        foreach (var (name, frame) in frames)
            if (name.EndsWith(Normal, StringComparison.Ordinal) && frames.TryGetValue(name.Replace(Normal, Selected), out var selected))
                _selected[frame] = selected;
    }
}
