namespace MapRoom.Engine.Sounds;

/// <summary>All music, the asset "audio/playlists": the songs, and the playlists with their files in order.</summary>
/// <param name="volume">Of every song, so that the sounds are heard above it.</param>
public sealed record PlaylistsConfig(float volume, Song[] songs, Dictionary<string, string[]> playlists);
