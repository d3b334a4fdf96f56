using MapRoom.DiplomacyAi;

namespace MapRoom.Playback;

public sealed class AIResourcesRequestSoundPlayer : BaseObject
{
    public AIResourcesRequestSoundPlayer(ISoundsPlayer soundsPlayer, IAIResourcesRequestController request)
    {
        request.OnShown += () => soundsPlayer.PlaySound("ai_request_resources");
        request.OnAcceptedResult += () => soundsPlayer.PlaySound("ai_request_resources_accept");
        request.OnRefusedResult += () => soundsPlayer.PlaySound("ai_request_resources_refused");
    }
}
