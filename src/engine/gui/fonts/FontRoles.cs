using System.Globalization;
using System.Xml.Linq;
using FontStashSharp;
using MapRoom.Engine.Assets;

namespace MapRoom.Engine.Gui;

internal static class FontRoles
{
    /// <summary>The fonts of the style by their role.</summary>
    public static Dictionary<string, SpriteFontBase> Load(XElement fonts, ContentFolder content, float scale)
    {
        var loaded = new Dictionary<string, SpriteFontBase>();
        foreach (var file in fonts.Elements().Select(Read).GroupBy(role => role.File))
        {
            var typeface = new Typeface(content.Get("fonts/" + file.Key, ""), file, scale);
            foreach (var role in file)
                loaded.Add(role.Id, typeface.Font(role));
        }
        return loaded;
    }

    private static FontRole Read(XElement font) => new(
        (string)font.Attribute("Id")!,
        (string)font.Attribute("File")!,
        (int)Number(font, "Size"),
        (int)Number(font, "Line"),
        Number(font, "Tracking"),
        Number(font, "Drop"));

    private static float Number(XElement font, string name) =>
        font.Attribute(name) is { } attribute ? float.Parse(attribute.Value, CultureInfo.InvariantCulture) : 0;
}
