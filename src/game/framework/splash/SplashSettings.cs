namespace MapRoom.Framework;

/// <summary>
/// The splash scene's settings, the asset "scenes/splash". Pictures are files below content/sprites/art; without a studio logo only the
/// publisher's is shown.
/// </summary>
public sealed record SplashSettings(
    string gdrpBackImage,
    string publisherLogo,
    string? studioLogo = null,
    bool showGdrpAtFirstLaunch = true,
    float logoDurationBeforeGdrp = 1,
    float publisherLogoDuration = 1,
    float studioLogoDuration = 1);
