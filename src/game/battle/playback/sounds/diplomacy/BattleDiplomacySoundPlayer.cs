using MapRoom.Diplomacy;

namespace MapRoom.Playback;

public sealed class BattleDiplomacySoundPlayer : BaseObject
{
    private static readonly Dictionary<DiplomacyAction, string> DiplomacyActionsSounds = new()
    {
        [DiplomacyAction.OfferTruce] = "player_offer_armistice",
        [DiplomacyAction.OfferAlliance] = "player_offer_alliance",
        [DiplomacyAction.StartWar] = "player_war_declarated",
        [DiplomacyAction.OfferPeace] = "end_war",
        [DiplomacyAction.OfferResources] = "resource_offer",
        [DiplomacyAction.OfferDivisions] = "division_offer",
        [DiplomacyAction.RequestResources] = "resource_request",
        [DiplomacyAction.RequestDivisions] = "division_request",
        [DiplomacyAction.LeaveAlliance] = "alliance_dismiss",
    };

    public BattleDiplomacySoundPlayer(
        ISoundsPlayer soundsPlayer, IDiplomacyController diplomacy, IDiplomacyWaitingController waiting,
        IReadOnlyList<IDiplomacyAction> actions)
    {
        diplomacy.OnTabClickSoundPlay += () => soundsPlayer.PlaySound("ui_tab");
        diplomacy.OnCountryClickSoundPlay += () => soundsPlayer.PlaySound("diplomacy_country_click");
        diplomacy.OnDiplomacyOpenedSoundPlay += () => soundsPlayer.PlaySound("diplomacy_window");
        diplomacy.OnCountryFlagClickedSoundPlay += () => soundsPlayer.PlaySound("country_flag_button_click");
        waiting.OnPlayActionResultSound += success =>
            soundsPlayer.PlaySound(success ? "accept_diplomacy_action" : "refuse_diplomacy_action");
        foreach (var action in actions)
            action.OnPlayDiplomacyActionSound += type => soundsPlayer.PlaySound(DiplomacyActionsSounds[type]);
    }
}
