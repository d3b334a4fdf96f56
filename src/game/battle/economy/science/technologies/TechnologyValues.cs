namespace MapRoom.Economy;

/// <summary>Writes the numbers of a technology's rows, in the unit that the player reads: turns, points or percent.</summary>
public sealed class TechnologyValues(IInterpreter interpreter, bool isPercent)
{
    /// <summary>What the bonus engine holds for one source, in the unit of a row. It answers 0 for a source without bonuses.</summary>
    public static float InRowUnit(float value, BonusMathType mathType) => mathType switch
    {
        _ when value == 0 => 0,
        BonusMathType.Exact => MathF.Abs(value),
        BonusMathType.BasePercent => MathF.Abs(value) * 100,
        _ => MathF.Abs(value - 1) * 100,
    };

    /// <summary>The technology's own value; until it is researched, also how far it goes beyond those of its kind that are.</summary>
    public string Describe(float own, float current, bool isResearched) =>
        isResearched || current == 0 ? Plain(own) : WithGain(own, current);

    public string WithGain(float own, float current) =>
        MathF.Round(own - current, 1) is > 0 and var gain ? $"{Plain(own)} (+{Plain(gain)})" : Plain(own);

    public string Plain(float value) => MathF.Round(value, 1).ToText(interpreter) + (isPercent ? "%" : "");
}
