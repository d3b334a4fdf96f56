namespace MapRoom.Engine.Sounds;

/// <summary>
/// A named sound. One of its files (below content/audio/sounds) is played, never the same twice in a row; it may be positional.
/// </summary>
public sealed record SoundGroup(string group, string[] files, float volume = 1, bool loop = false, bool place = false);
