using System.Xml.Linq;
using FontStashSharp.RichText;
using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.TextureAtlases;
using Myra.Graphics2D.UI;

namespace MapRoom.Engine.Gui;

/// <summary>
/// Text and icon colours, derived from the background sprite, so that a row that turns from green to paper needs no code for its
/// labels.
/// </summary>
public sealed class Inks
{
    private readonly Dictionary<IBrush, Color[]> _grounds = [];
    private readonly Color[] _usual;

    /// <summary>The first ground serves every picture that is not listed.</summary>
    public Inks(XElement grounds, Func<string, TextureRegion> frame)
    {
        _usual = Read(grounds.Elements().First());
        foreach (var ground in grounds.Elements().Skip(1))
            foreach (var picture in ((string)ground.Attribute("Sprites")!).Split(' ', StringSplitOptions.RemoveEmptyEntries))
                _grounds[frame(picture)] = Read(ground);
    }

    public Color Of(Widget widget, Tone tone)
    {
        if (tone == Tone.Untinted)
            return Color.White;
        for (var ground = widget; ground != null; ground = ground.Parent)
            if (ground.GetCurrentBackground() is TextureRegion picture)
                return _grounds.GetValueOrDefault(picture, _usual)[(int)tone];
        return _usual[(int)tone];
    }

    /// <summary>Whether the ground is light, so that its words are dark.</summary>
    public bool IsPaper(Widget widget) => Of(widget, Tone.Main).R < byte.MaxValue / 2;

    private static Color[] Read(XElement ground) =>
        [.. Enum.GetNames<Tone>()[..(int)Tone.Untinted].Select(tone => ColorStorage.FromName((string)ground.Attribute(tone)!)!.Value)];
}
