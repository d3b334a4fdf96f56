using MapRoom.Diplomacy;

namespace MapRoom.Playback;

public sealed class UserAttackCountrySoundsPlayer : BaseObject
{
    public UserAttackCountrySoundsPlayer(ISoundsPlayer soundsPlayer, IUserAttackCountryHandler attacks)
    {
        attacks.OnStartWarQuestionShown += () => soundsPlayer.PlaySound("attack_country_warn");
        attacks.OnUserStartWar += _ => soundsPlayer.PlaySound("attack_country_accept");
        attacks.OnNoReadinessMessageShown += () => soundsPlayer.PlaySound("attack_country_no_readiness");
    }
}
