namespace MapRoom.Meta;

/// <summary>The parameters are a JSON object whose keys depend on the type.</summary>
public sealed record StartBonusParameters(int index, int level, int price, StartBonusType type, string parameters);
