using MapRoom.DiplomacyAi;

namespace MapRoom.Playback;

public sealed class AIDivisionsRequestSoundPlayer : BaseObject
{
    public AIDivisionsRequestSoundPlayer(ISoundsPlayer soundsPlayer, IAIDivisionsRequestController request)
    {
        request.OnShown += () => soundsPlayer.PlaySound("ai_request_divisions");
        request.OnAcceptedResult += () => soundsPlayer.PlaySound("ai_request_divisions_accept");
        request.OnRefusedResult += () => soundsPlayer.PlaySound("ai_request_divisions_refused");
    }
}
