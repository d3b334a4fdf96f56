namespace MapRoom.Engine.Sounds;

/// <summary>All music, the asset "audio/playlists".</summary>
public sealed record PlaylistsConfig(Playlist[] playlists);
