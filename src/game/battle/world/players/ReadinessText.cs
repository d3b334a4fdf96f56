namespace MapRoom.World;

public static class ReadinessText
{
    /// <summary>Cut to whole percent. A country that has any readiness left has not surrendered, so it never shows 0.</summary>
    public static int ToWholePercent(this float readiness) => readiness is > 0 and < 1 ? 1 : (int)readiness;
}
