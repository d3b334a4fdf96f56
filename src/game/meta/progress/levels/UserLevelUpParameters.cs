namespace MapRoom.Meta;

/// <summary>The asset "configs/level_up".</summary>
public sealed record UserLevelUpParameters(UserLevelParameters[] levels);
