namespace MapRoom.Playback;

/// <summary>The sounds of a battle. Windows and rules only raise events; these players turn them into sounds.</summary>
public sealed class SoundsInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.BindInterfaces<BattleSoundsInitializer>(eager: true);
        BindWindows(container);
        BindMap(container);
    }

    private static void BindWindows(ServiceContainer container)
    {
        container.BindSelf<BattleScienceSoundsPlayer>(eager: true);
        container.BindSelf<NotificationsSoundsPlayer>(eager: true);
        container.BindSelf<EventsWithOptionsSoundPlayer>(eager: true);
        container.BindSelf<DiplomacyAIOffersSoundsPlayer>(eager: true);
        container.BindSelf<AIResourcesRequestSoundPlayer>(eager: true);
        container.BindSelf<AIDivisionsRequestSoundPlayer>(eager: true);
        container.BindSelf<BattleDiplomacySoundPlayer>(eager: true);
        container.BindSelf<RequestDivisionsResultSoundPlayer>(eager: true);
        container.BindSelf<BattleStatisticsSoundsPlayer>(eager: true);
        container.BindSelf<BattleGoalsSoundsPlayer>(eager: true);
        container.BindSelf<BattleCountryInfoSoundsPlayer>(eager: true);
        container.BindSelf<CountryFlagClickedSoundPlayer>(eager: true);
        container.BindSelf<ReinforcementsViewSoundsPlayer>(eager: true);
        container.BindSelf<SpecialTasksSoundsPlayer>(eager: true);
        container.BindSelf<MainMissionSoundsPlayer>(eager: true);
        container.BindSelf<EndGameSoundsPlayer>(eager: true);
        container.BindSelf<UserTurnEndSoundsPlayer>(eager: true);
        container.BindSelf<ReinforcementsLocatorSoundsPlayer>(eager: true);
        container.BindSelf<BattleHudButtonsClickSoundsPlayer>(eager: true);
        container.BindSelf<BattleNotificationsSoundPlayer>(eager: true);
        container.BindSelf<UserAttackCountrySoundsPlayer>(eager: true);
    }

    private static void BindMap(ServiceContainer container)
    {
        container.BindSelf<UnitSelectorSoundsPlayer>(eager: true);
        container.BindSelf<Divisions3dDeathSoundPlayer>(eager: true);
        container.BindInterfaces<DivisionsAttackAndMovingSoundsPlayer>(eager: true);
        container.BindInterfaces<MapSoundsListener>(eager: true);
        container.BindSelf<CountryDestroyedSoundPlayer>(eager: true);
    }
}
