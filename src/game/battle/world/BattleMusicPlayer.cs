namespace MapRoom.World;

public sealed class BattleMusicPlayer : GameRegimeSyncActivationAction, IDisposable
{
    private readonly IMusicPlayer _audioPlayer;
    private readonly IBattleConfig _battleConfig;
    private readonly ICountriesRepository _countriesRepository;
    private readonly IStartTutorial _startTutorial;

    public BattleMusicPlayer(
        IMusicPlayer audioPlayer, IBattleConfig battleConfig, ICountriesRepository countriesRepository, IStartTutorial startTutorial)
    {
        (_audioPlayer, _battleConfig, _countriesRepository, _startTutorial) =
            (audioPlayer, battleConfig, countriesRepository, startTutorial);
        audioPlayer.OnSongLooped += OnBattleSongLooped;
    }

    public void Dispose() => _audioPlayer.OnSongLooped -= OnBattleSongLooped;

    protected override void DoSyncActivation()
    {
        var country = _countriesRepository.GetCountryBy(_battleConfig.userCountryId)!;
        _audioPlayer.StartPlaylist(_startTutorial.completed ? $"battle_{country.troopsSet.ToString().ToLowerInvariant()}" : "tutorial");
    }

    private void OnBattleSongLooped(string songName) => _audioPlayer.StopLoopingTrack();
}
