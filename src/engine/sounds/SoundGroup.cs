namespace MapRoom.Engine.Sounds;

/// <summary>
/// One sound by its name: one of its files (below content/audio/sounds) is played, never the same one twice in a row.
/// With a place it is heard from a point of the map.
/// </summary>
public sealed record SoundGroup(string group, string[] files, float volume = 1, bool loop = false, bool place = false);
