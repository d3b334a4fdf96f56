namespace MapRoom.Engine.Sounds;

/// <summary>Songs (files below content/audio/music) under one name; the first one starts.</summary>
public sealed record Playlist(string name, string[] songs);
