namespace MapRoom.Engine.Sounds;

/// <summary>The sound groups of one part of the game, an asset such as "audio/sounds/groups/battle".</summary>
public sealed record SoundBank(SoundGroup[] groups);
