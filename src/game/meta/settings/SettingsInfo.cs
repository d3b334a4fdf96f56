namespace MapRoom.Meta;

/// <summary>What the settings screen shows; every action fills in its part.</summary>
public sealed class SettingsInfo
{
    public bool isMusicOn { get; set; }
    public bool isSoundsOn { get; set; }
    public bool decalsVisibilitySwitchAvailable { get; set; }
    public bool areDecalsOn { get; set; }
    public string currentLanguage { get; set; } = "";
    public string? socialNetworkId { get; set; }
    public string? userSocialNetworkName { get; set; }
    public string? userProfileId => null;
}
