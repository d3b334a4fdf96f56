namespace MapRoom.Missions;

/// <summary>Tasks for the user's country. Saved battles know them by their place in the list.</summary>
public sealed record SpecialTasksList(int countryId, string scenarioId, SpecialTaskParameters[] tasks);
