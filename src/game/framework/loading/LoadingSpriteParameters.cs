namespace MapRoom.Framework;

/// <summary>One picture of the loading screen: a sprite of an atlas.</summary>
public sealed record LoadingSpriteParameters(string atlasName, string spriteName);
