namespace MapRoom.Framework;

/// <summary>The asset "configs/general_game_parameters".</summary>
public sealed record GeneralGameParameters(
    float armedProvinceDamageMod = 0.3f,
    int strategicalProvincesUnlockCooldown = 3,
    int dockProvincesUnlockCooldown = 3,
    int[]? onlineSavesActivationLevels = null,
    int releaseUnitNativeProvincesAround = 5,
    bool mapColorViewToggleAvailable = true,
    bool mapColorsEnabledByDefault = false,
    string privacyPolicyUrl = "");
