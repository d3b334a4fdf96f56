namespace MapRoom.Ai;

/// <summary>One side's strength in percent of the other's; the upper bound is exclusive.</summary>
public readonly record struct SuperiorityRange(float lowerBound, float upperBound)
{
    public bool Contains(float value) => value >= lowerBound && value < upperBound;
}
