namespace MapRoom.Framework;

/// <summary>The asset "configs/loading": pictures and terms of tips.</summary>
public sealed record LoadingConfig(LoadingSpriteParameters[] sprites, string[] tips);
