namespace MapRoom.Framework;

/// <summary>Constants of the rules and the views.</summary>
public interface IGeneralGameConfig
{
    float armedProvinceDamageMod { get; }
    int strategicalProvincesUnlockCooldown { get; }
    int dockProvincesUnlockCooldown { get; }
    IReadOnlyList<int> onlineSavesActivationLevels { get; }
    int releaseUnitNativeProvincesAround { get; }
    bool mapColorViewToggleAvailable { get; }
    bool mapColorsEnabledByDefault { get; }

    /// <summary>Empty when there is no such page.</summary>
    string privacyPolicyUrl { get; }
}
