namespace MapRoom.Bench;

/// <summary>What one round of all countries has cost, and how the war stands after it.</summary>
/// <param name="Elapsed">Wall-clock milliseconds; the times below are CPU time.</param>
/// <param name="Save">For putting the saved battle together.</param>
/// <param name="SavedBytes">The saved battle's size on the disk.</param>
/// <param name="Fronts">Borders between enemies.</param>
/// <param name="Conquests">Provinces that have changed hands in this round.</param>
/// <param name="Provinces">Those of the country that a person would lead.</param>
/// <param name="Memory">Megabytes in use after a collection.</param>
internal sealed record Turn(
    int Number, double Elapsed, double Work, double LongestFrame, double Save, int SavedBytes, int Fronts, int Conquests, int Provinces,
    int Units, double Memory);
