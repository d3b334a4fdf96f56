using System.Xml.Linq;
using MapRoom.Engine.Assets;
using Myra.Graphics2D;
using Myra.Graphics2D.UI.Styles;

namespace MapRoom.Engine.Gui;

/// <summary>Reads the style sheet strictly: a misspelt style would otherwise just look wrong.</summary>
internal sealed class StyleReader(Skin skin)
{
    private static readonly string[] LengthNames =
        ["Width", "Height", "MinWidth", "MinHeight", "MaxWidth", "MaxHeight", "Margin", "Padding", "BorderThickness"];

    public Stylesheet Read(XElement style)
    {
        foreach (var attribute in style.Elements().Where(group => group.Name != "Fonts").Elements().Attributes())
        {
            Check(attribute);
            if (LengthNames.Contains(attribute.Name.LocalName))
                attribute.Value = skin.Lengths.Of(Thickness.FromString(attribute.Value)).ToString();
        }
        var fonts = skin.Fonts.ToDictionary();
        var sheet = Stylesheet.LoadFromSource(style.ToString(), skin.Atlas.Frames, fonts);
        foreach (var (name, font) in fonts)
            sheet.LabelStyles[name] = new LabelStyle { Font = font };
        sheet.LabelStyle = sheet.LabelStyles["text"];
        return sheet;
    }

    private void Check(XAttribute attribute)
    {
        var type = typeof(WidgetStyle).Assembly.GetType($"{typeof(WidgetStyle).Namespace}.{attribute.Parent!.Name}")
            ?? throw new InvalidDataException($"style.xml: there is no style «{attribute.Parent.Name}»");
        var property = type.GetProperty(attribute.Name.LocalName)
            ?? throw Unknown.Name("attribute", attribute.Name.LocalName, type.GetProperties().Select(known => known.Name), "style.xml");
        if (typeof(IBrush).IsAssignableFrom(property.PropertyType) && !attribute.Value.StartsWith('#'))
            skin.Frame(attribute.Value);
    }
}
