namespace MapRoom.Framework;

public sealed record LoadingSpriteParameters(string atlasName, string spriteName);
