using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>One connected piece of a country's land, and how far the search for its name has come.</summary>
public sealed class CountryRegion(IReadOnlyList<Vector2> outline, IReadOnlyList<IReadOnlyList<Vector2>> holes)
{
    public IReadOnlyList<Vector2> outline { get; } = outline;
    public IReadOnlyList<IReadOnlyList<Vector2>> holes { get; } = holes;

    /// <summary>Null until a first rectangle is found.</summary>
    public CountryLabel? label { get; set; }
    public float labelArea { get; set; }
    public int triedAngles { get; set; }
}
