using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Engine;

/// <summary>On a machine without a sound device, as every test runs.</summary>
public sealed class SoundTests
{
    private const float Step = 0.05f;
    private static readonly SoundFiles Files = new(new ContentFolder(Folders.Content));
    private readonly SoundMixer _mixer = new(Files, new Silence(), new Random(1));
    private int _finished;

    [Fact]
    public void A_sound_calls_back_after_its_time_even_when_nobody_hears_it()
    {
        _mixer.IsMuted = true;
        using var bank = _mixer.Load(new SoundBank([new SoundGroup("turn", ["new_turn_start-1.ogg"])]));

        _mixer.Play("turn", Finish);

        Advance(0.8f);
        Assert.Equal(0, _finished);
        Advance(0.4f);
        Assert.Equal(1, _finished);
    }

    [Fact]
    public void An_unknown_sound_calls_back_at_once()
    {
        _mixer.Play("nonsense", Finish);

        Assert.Equal(1, _finished);
    }

    [Fact]
    public void A_looping_sound_ends_when_it_is_stopped_where_it_plays()
    {
        using var bank = _mixer.Load(new SoundBank([new SoundGroup("engine", ["new_turn_start-1.ogg"], loop: true)]));
        var stage = new Stage(new ServiceContainer());
        var (first, second) = (new Node(stage, "first"), new Node(stage, "second"));
        _mixer.PlayAt("engine", first, Finish);
        _mixer.PlayAt("engine", second, Finish);
        Advance(3);
        Assert.Equal(0, _finished);

        _mixer.StopAt("engine", first);

        Assert.Equal(1, _finished);
    }

    [Fact]
    public void Many_sounds_share_the_full_volume_and_a_lone_one_gets_its_own_back()
    {
        var soundDevice = new FakeSoundDevice();
        var mixer = new SoundMixer(Files, soundDevice, new Random(1));
        using var bank = mixer.Load(new SoundBank(
            [new SoundGroup("engine", ["tanks_move-1.ogg"], volume: 0.3f, loop: true), new SoundGroup("drum", ["new_turn_start-1.ogg"])]));
        mixer.Play("engine");

        mixer.Play("drum");
        mixer.Play("drum");

        Assert.Equal(1, soundDevice.Volume, tolerance: 0.001);
        Advance(3, mixer);
        Assert.Equal(0.3f, soundDevice.Volume);
    }

    [Fact]
    public void An_unloaded_bank_stops_its_loops_and_lets_short_sounds_ring_out_unanswered()
    {
        var soundDevice = new FakeSoundDevice();
        var mixer = new SoundMixer(Files, soundDevice, new Random(1));
        var bank = mixer.Load(new SoundBank(
            [new SoundGroup("engine", ["tanks_move-1.ogg"], volume: 0.3f, loop: true),
                new SoundGroup("drum", ["new_turn_start-1.ogg"], volume: 0.5f)]));
        mixer.Play("engine");
        mixer.Play("drum", Finish);

        bank.Dispose();

        Assert.Equal(0.5f, soundDevice.Volume);
        Advance(2, mixer);
        Assert.Equal((0, 0), (soundDevice.Volume, _finished));
    }

    [Fact]
    public void Music_fades_and_reports_loops_without_a_device()
    {
        var songs = new Song[] { new("the_map_table.ogg", "", 1, loop: true), new("lamp_and_paper.ogg", "", 1, loop: true) };
        var jukebox = new Jukebox(
            new PlaylistsConfig(volume: 1, songs, new() { ["meta"] = ["the_map_table.ogg", "lamp_and_paper.ogg"] }), Files, new Silence());
        var looped = new List<string>();
        jukebox.SongLooped += looped.Add;

        jukebox.Start("meta");
        Advance(2.1f, jukebox);
        jukebox.StopLooping();
        Advance(1, jukebox);
        jukebox.FadeTo(0, 0.5f, Finish);
        Advance(0.4f, jukebox);

        Assert.Equal(["the_map_table.ogg", "the_map_table.ogg"], looped);
        Assert.Equal("lamp_and_paper.ogg", jukebox.CurrentSong);
        Assert.Equal(0, _finished);
        Advance(0.2f, jukebox);
        Assert.Equal(1, _finished);
    }

    [Fact]
    public void The_next_song_begins_when_one_ended_while_the_game_stalled()
    {
        var songs = new Song[] { new("lamp_and_paper.ogg", "", 100, loop: false), new("low_clouds.ogg", "", 100, loop: false) };
        var soundDevice = new FakeSoundDevice();
        var jukebox = new Jukebox(
            new PlaylistsConfig(volume: 1, songs, new() { ["meta"] = ["lamp_and_paper.ogg", "low_clouds.ogg"] }), Files, soundDevice);
        jukebox.Start("meta");
        Advance(1, jukebox);
        Assert.Equal("lamp_and_paper.ogg", jukebox.CurrentSong);

        soundDevice.HasSongEnded = true;
        Advance(1, jukebox);

        Assert.Equal("low_clouds.ogg", jukebox.CurrentSong);
    }

    [Fact]
    public void The_menus_play_all_their_songs()
    {
        var music = Json.Read<PlaylistsConfig>(new ContentFolder(Folders.Content), "audio/playlists");
        var jukebox = new Jukebox(music, Files, new Silence());
        var heard = new HashSet<string>();

        for (jukebox.Start("meta"); heard.Add(jukebox.CurrentSong!);)
            Advance(music.songs.Max(song => song.seconds), jukebox);

        Assert.Equal(music.playlists["meta"].Order(), heard.Order());
    }

    private void Finish() => _finished++;

    private void Advance(float seconds, IUpdatable? other = null)
    {
        for (; seconds > 0; seconds -= Step)
            (other ?? _mixer).Update(Step);
    }
}
