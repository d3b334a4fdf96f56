namespace MapRoom.Commands;

public interface ITroopsPossibleDestinations
{
    IReadOnlyList<int> provincesIds { get; }

    /// <summary>Radii of the circles around the source.</summary>
    IReadOnlyList<float> ranges { get; }
}
