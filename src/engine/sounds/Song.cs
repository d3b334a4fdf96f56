namespace MapRoom.Engine.Sounds;

/// <summary>One piece of music, a file below content/audio/music. With loop it repeats until it is told to end.</summary>
public sealed record Song(string file, string title, float seconds, bool loop);
