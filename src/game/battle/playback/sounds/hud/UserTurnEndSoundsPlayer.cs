using MapRoom.Hud;

namespace MapRoom.Playback;

public sealed class UserTurnEndSoundsPlayer : BaseObject
{
    public UserTurnEndSoundsPlayer(ISoundsPlayer soundsPlayer, IUserTurnEndProcessor turnEnd) =>
        turnEnd.OnTryEndTurn += hasUnusedDivisions => soundsPlayer.PlaySound(hasUnusedDivisions ? "confirmation" : "end_turn");
}
