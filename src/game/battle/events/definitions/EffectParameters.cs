namespace MapRoom.Events;

/// <summary>What one choice brings. Saved battles know it by its index; the parameters are JSON whose keys depend on the type.</summary>
public sealed record EffectParameters(
    int index,
    string effectType,
    string effectParameters,
    string effectLoc,
    bool isSubject1Basic,
    int minDelay,
    int maxDelay,
    int minDuration,
    int maxDuration,
    EventProvincesParameters provincesParameters);
