namespace MapRoom.Framework;

/// <summary>Numbers for the player to read.</summary>
public static class NumberTexts
{
    private const string DecimalSampleTerm = "ui/ID_ONE_AND_A_HALF";

    /// <summary>For a label or a parameter of its own: these separate the thousands themselves.</summary>
    public static string ToText(this int number) => number.ToString(CultureInfo.InvariantCulture);

    /// <summary>For a place in a sentence, with the thousands separated as in the game's language.</summary>
    public static string ToText(this int number, IInterpreter interpreter) =>
        Thousands.Group(number.ToText(), interpreter.Translate(Thousands.SampleTerm));

    /// <summary>For a purse in a title band: 9999, then 10K to 999K, then 1M.</summary>
    public static string ToShortText(this int number) => number switch
    {
        < 10_000 => number.ToText(),
        < 1_000_000 => (number / 1_000).ToText() + "K",
        _ => (number / 1_000_000).ToText() + "M",
    };

    /// <summary>With the decimal separator of the game's language; by default at most two decimals, none of them a trailing zero.</summary>
    public static string ToText(this float number, IInterpreter interpreter, string format = "0.##") =>
        number.ToString(format, CultureInfo.InvariantCulture)
            .Replace('.', interpreter.Translate(DecimalSampleTerm) is ['1', var mark, '5'] ? mark : '.');
}
