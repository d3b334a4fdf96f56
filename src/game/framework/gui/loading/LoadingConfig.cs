namespace MapRoom.Framework;

/// <summary>The asset "configs/loading".</summary>
public sealed record LoadingConfig(LoadingSpriteParameters[] sprites, string[] tips);
