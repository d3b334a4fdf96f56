namespace MapRoom.Economy;

/// <summary>Writes the numbers of a technology's rows, in the unit that the player reads: turns, points or percent.</summary>
public sealed class TechnologyValues(IInterpreter interpreter, bool isPercent, bool isCompound = false)
{
    /// <summary>What the bonus engine holds for one source, in the unit of a row. It answers 0 for a source without bonuses.</summary>
    public static float InRowUnit(float value, BonusMathType mathType) => mathType switch
    {
        _ when value == 0 => 0,
        BonusMathType.Exact => MathF.Abs(value),
        BonusMathType.BasePercent => MathF.Abs(value) * 100,
        _ => MathF.Abs(value - 1) * 100,
    };

    /// <summary>
    /// The technology's own value, which comes in full on top of those of its kind. Until it is researched, also what they will
    /// give together.
    /// </summary>
    public string Describe(float own, float current, bool isResearched) => isResearched || current == 0
        ? Plain(own)
        : $"{Plain(own)} ({interpreter.Translate("science/ID_TOTAL")} {Plain(Total(own, current))})";

    public string Plain(float value) => MathF.Round(value, 1).ToText(interpreter) + (isPercent ? "%" : "");

    private float Total(float own, float current) => own + current + (isCompound ? own * current / 100 : 0);
}
