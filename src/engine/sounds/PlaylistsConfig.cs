namespace MapRoom.Engine.Sounds;

/// <summary>All music, the asset "audio/playlists": the songs, and the playlists with their files in order.</summary>
public sealed record PlaylistsConfig(Song[] songs, Dictionary<string, string[]> playlists);
