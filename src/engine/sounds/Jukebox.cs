using MapRoom.Engine.Logging;
using MapRoom.Engine.Scenes;

namespace MapRoom.Engine.Sounds;

/// <summary>
/// Plays one playlist at a time. It keeps the songs' time itself, so loops are reported and fades call back on every
/// machine, with or without a sound device. The game's clock stands still while the game stalls and the music does not, so the device
/// may know earlier that a song is over.
/// </summary>
public sealed class Jukebox(PlaylistsConfig music, SoundFiles files, ISoundDevice device) : IUpdatable
{
    private string[] _playlist = [];
    private int _index;
    private Song? _song;
    private float _left;
    private bool _isLooping;
    private float _volume = 1;
    private float _target = 1;
    private float _fadeLeft;
    private Action? _faded;
    private bool _isMuted;

    /// <summary>Raised with the file's name each time the current song starts again.</summary>
    public event Action<string>? SongLooped;

    /// <summary>The file that plays, or null.</summary>
    public string? CurrentSong => _song?.file;

    public bool IsMuted
    {
        get => _isMuted;
        set
        {
            _isMuted = value;
            ShareVolume();
        }
    }

    /// <summary>Sets the volume at once and ends a running fade, whose callback is then due.</summary>
    public void SetVolume(float volume)
    {
        _volume = _target = volume;
        _fadeLeft = 0;
        ShareVolume();
        EndFade();
    }

    public void Start(string playlist)
    {
        if (!music.playlists.TryGetValue(playlist, out var songs) || songs.Length == 0)
        {
            Log.Error($"music: there is no playlist «{playlist}»");
            songs = [];
        }
        _playlist = songs;
        _index = 0;
        PlaySong();
    }

    public void FadeTo(float volume, float seconds, Action? finished)
    {
        EndFade();
        _target = volume;
        _fadeLeft = seconds;
        _faded = finished;
    }

    public void Stop()
    {
        _playlist = [];
        PlaySong();
    }

    /// <summary>The playlist goes on after the current song.</summary>
    public void StopLooping()
    {
        _isLooping = false;
        device.EndSong();
    }

    public void Update(float seconds)
    {
        Fade(seconds);
        if (_song == null)
            return;
        _left -= seconds;
        if (_isLooping && _left <= 0)
            Loop(_song);
        else if (!_isLooping && (_left <= 0 || device.HasSongEnded))
            PlayNext();
    }

    private void Loop(Song song)
    {
        _left += song.seconds;
        SongLooped?.Invoke(song.file);
    }

    private void PlayNext()
    {
        _index = (_index + 1) % _playlist.Length;
        PlaySong();
    }

    private void PlaySong()
    {
        _song = _playlist.Length == 0 ? null : Array.Find(music.songs, song => song.file == _playlist[_index]);
        if (_song == null)
        {
            device.StopSong();
            return;
        }
        _left = _song.seconds;
        _isLooping = _song.loop;
        device.PlaySong(files.PathOfSong(_song.file), _song.loop);
        ShareVolume();
    }

    private void Fade(float seconds)
    {
        if (_volume == _target && _faded == null)
            return;
        _volume = seconds < _fadeLeft ? _volume + (_target - _volume) * seconds / _fadeLeft : _target;
        _fadeLeft = Math.Max(0, _fadeLeft - seconds);
        ShareVolume();
        if (_fadeLeft == 0)
            EndFade();
    }

    private void EndFade()
    {
        var faded = _faded;
        _faded = null;
        faded?.Invoke();
    }

    private void ShareVolume() => device.SongVolume = _isMuted ? 0 : _volume * music.volume;
}
