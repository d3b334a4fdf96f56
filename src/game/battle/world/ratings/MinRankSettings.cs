namespace MapRoom.World;

public sealed record MinRankSettings(string scenarioId, float minRating = 500);
