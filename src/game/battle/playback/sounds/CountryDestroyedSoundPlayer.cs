using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Sounds the end of a country in the user's own turn, when the playback comes to it.</summary>
public sealed class CountryDestroyedSoundPlayer(
    ISoundsPlayer soundsPlayer, IBattleCommandsQueue commandsQueue, IBattle battle, IPlayersRepository playersRepository)
    : MovieClipProducer
{
    protected override IEnumerator DoCustomInitialization(IBattleWorldCreator battleWorldCreator)
    {
        for (var i = 0; i < playersRepository.playersTotal; i++)
            playersRepository.GetPlayerAt(i).OnDestroyed += PlayerDestroyed;
        yield break;
    }

    /// <summary>A last province falls in the middle of a command, whose own clips are not queued yet.</summary>
    private void PlayerDestroyed(IPlayer player)
    {
        if (battle.currentPlayer != battle.userPlayer)
            return;
        if (player.readiness <= 0)
            RegisterClip(new CountryDestroyedSoundMovieClip(soundsPlayer));
        else
            commandsQueue.OnCommandPerformed += RegisterAfterCommand;
    }

    private void RegisterAfterCommand(IBattleCommandsExecutionResult result)
    {
        commandsQueue.OnCommandPerformed -= RegisterAfterCommand;
        RegisterClip(new CountryDestroyedSoundMovieClip(soundsPlayer));
    }

    private sealed class CountryDestroyedSoundMovieClip(ISoundsPlayer soundsPlayer) : InstantMovieClip
    {
        protected override void Show(bool withAnimations) => soundsPlayer.PlaySound("country_destroyed");
    }
}
