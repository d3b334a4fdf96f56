using System.Globalization;
using System.Reflection;
using FontStashSharp.RichText;
using MapRoom.Engine.Assets;
using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.Brushes;

namespace MapRoom.Engine.Gui;

/// <summary>Turns an attribute's text into the value that its property wants.</summary>
internal static class Values
{
    public static object Read(Type type, string text)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type.IsEnum)
            return Enum.TryParse(type, text, out var value) ? value : throw Unknown.Name(type.Name, text, Enum.GetNames(type));
        if (type == typeof(string[]))
            return text.Split(',', StringSplitOptions.TrimEntries);
        return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
    }

    /// <summary>Lengths become pixels of the screen and names become pictures when the control is built.</summary>
    public static Func<Skin, object> ReadScaled(PropertyInfo property, string text)
    {
        var type = Nullable.GetUnderlyingType(property.PropertyType) ?? property.PropertyType;
        if (type == typeof(Thickness))
            return Scaled(Thickness.FromString(text), static (lengths, sides) => lengths.Of(sides));
        if (typeof(IBrush).IsAssignableFrom(type))
            return ReadBrush(text);
        if (type == typeof(int) && property.Name != "ZIndex" && !property.IsDefined(typeof(UnscaledAttribute)))
            return Scaled(int.Parse(text, CultureInfo.InvariantCulture), static (lengths, length) => lengths.Of(length));
        var value = Read(type, text);
        return _ => value;
    }

    private static Func<Skin, object> Scaled<T>(T value, Func<Lengths, T, T> scale) where T : notnull => skin => scale(skin.Lengths, value);

    private static Func<Skin, object> ReadBrush(string text)
    {
        if (text.StartsWith('#'))
        {
            var brush = new SolidBrush(ReadColor(text));
            return _ => brush;
        }
        Skin.Current.Frame(text);
        return skin => skin.Frame(text);
    }

    private static Color ReadColor(string text) => ColorStorage.FromName(text) ?? throw new FormatException($"«{text}» is no colour");
}
