namespace MapRoom.Meta;

/// <summary>The asset "configs/social_media_config".</summary>
public sealed record SocialMediaConfig(SocialMediaParameters[] socialMedia);
