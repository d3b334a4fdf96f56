using MapRoom.Diplomacy;

namespace MapRoom.Playback;

public sealed class RequestDivisionsResultSoundPlayer : BaseObject
{
    public RequestDivisionsResultSoundPlayer(ISoundsPlayer soundsPlayer, IRequestDivisionsDiplomacyAction request) =>
        request.OnShowingResult += () => soundsPlayer.PlaySound("get_units_for_N_turns");
}
