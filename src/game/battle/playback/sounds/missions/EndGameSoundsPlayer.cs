using MapRoom.Missions;

namespace MapRoom.Playback;

public sealed class EndGameSoundsPlayer : BaseObject
{
    public EndGameSoundsPlayer(ISoundsPlayer soundsPlayer, IEndGameController endGame) =>
        endGame.OnShown += isVictory => soundsPlayer.PlaySound(isVictory ? "win_window" : "defeat_window");
}
