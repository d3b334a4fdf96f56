namespace MapRoom.World;

public sealed record KeyFeatureParameters(string iconName, string descriptionId);
