using System.Runtime.CompilerServices;

namespace MapRoom.Commands;

/// <summary>An interpolated string handler for the detailed log: while that is off, the holes are not even evaluated.</summary>
[InterpolatedStringHandler]
internal ref struct DetailedLine
{
    private readonly bool _isWanted;
    private DefaultInterpolatedStringHandler _text;

    public DetailedLine(int literalLength, int formattedCount, out bool isWanted)
    {
        _isWanted = isWanted = Log.IsDetailed;
        if (isWanted)
            _text = new(literalLength, formattedCount, CultureInfo.InvariantCulture);
    }

    public static void Write(DetailedLine line)
    {
        if (line._isWanted)
            Log.Line(line._text.ToStringAndClear());
    }

    public void AppendLiteral(string text) => _text.AppendLiteral(text);

    public void AppendFormatted<T>(T value, string? format = null) => _text.AppendFormatted(value, format);
}
