namespace MapRoom.Ai;

/// <summary>In percent of the opponent's strength; the upper bound is exclusive.</summary>
public readonly record struct SuperiorityRange(float lowerBound, float upperBound)
{
    public bool Contains(float value) => value >= lowerBound && value < upperBound;
}
