using Myra.Graphics2D.UI.Styles;

namespace MapRoom.Engine.Gui;

/// <summary>Shows a number in Roman numerals.</summary>
public sealed class RomanNumberLabel(string style = Stylesheet.DefaultStyleName) : TextLabel(style)
{
    private static readonly (int Value, string Text)[] Symbols =
    [
        (1000, "M"), (900, "CM"), (500, "D"), (400, "CD"), (100, "C"), (90, "XC"),
        (50, "L"), (40, "XL"), (10, "X"), (9, "IX"), (5, "V"), (4, "IV"), (1, "I"),
    ];

    public void SetValue(int value) => Text = ToRoman(value);

    /// <summary>Nothing for zero and below.</summary>
    public static string ToRoman(int number)
    {
        var text = "";
        foreach (var symbol in Symbols)
            for (; number >= symbol.Value; number -= symbol.Value)
                text += symbol.Text;
        return text;
    }
}
