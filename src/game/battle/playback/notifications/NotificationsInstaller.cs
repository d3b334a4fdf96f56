/*
 * Registers the sources of news and the services that turn their reports into queued
 * notifications. Sources subscribe to game events in their constructors, so they are bound as
 * eager: nothing else asks for them, and one that is never built would report nothing. The order
 * of the binding calls is part of the behaviour, because handlers of one C# event run in the order
 * they subscribed.
 */
namespace MapRoom.Playback;

/// <summary>The battle's news. Sources of the same event tell their news in this order: the combat before its provinces.</summary>
public sealed class NotificationsInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        BindEconomySources(container);
        BindCombatSources(container);
        BindCountrySources(container);
        container.BindInterfaces<BattleNotificationsQueue>();
        container.BindSelf<NewsNames>();
        container.Bind<IGameplayNotificationsCreator, GameplayNotificationCreator>();
        container.Bind<IGameplayNotificationsRepository, GameplayNotificationsRepository>(eager: true);
        container.BindInterfaces<NotificationsController>();
    }

    private static void BindEconomySources(ServiceContainer container)
    {
        container.BindSelf<UserResearchCompletedNotification>(eager: true);
        container.BindSelf<UserReinforcementsArrivedNotification>(eager: true);
        container.Bind<IUserImmediatelyTechnologyNotification, UserImmediatelyUnlockedTechnologyNotification>(eager: true);
        container.BindSelf<UserVolunteersSpawnedNotification>(eager: true);
    }

    private static void BindCombatSources(ServiceContainer container)
    {
        // Must stay ahead of the province sources. It listens to OnCommandPerformed itself, and
        // ProvinceOccupiedEvent, which those sources take in their constructors, listens to the
        // same event.
        container.BindSelf<CombatGameplayNotification>(eager: true);
        // This binding and the next two are not eager, as they are constructor parameters of eager
        // sources: the first two of CombatGameplayNotification, the third of the province and
        // capital sources.
        container.Bind<IUserLostTroopsNotification, UserLostTroopsNotification>();
        container.Bind<IImportantBattleNotification, ImportantBattleNotification>();
        container.Bind<IProvinceOccupiedEvent, ProvinceOccupiedEvent>();
        container.BindSelf<UserCapturedProvinceNotification>(eager: true);
        container.BindSelf<UserLostProvinceNotification>(eager: true);
        container.BindSelf<CapitalCapturedNotification>(eager: true);
        container.BindSelf<ReadinessBonusAbilityNotification>(eager: true);
    }

    private static void BindCountrySources(ServiceContainer container)
    {
        container.BindSelf<CountryDestroyedNotification>(eager: true);
        container.BindSelf<UserGetProvincesFromDestroyedEnemy>(eager: true);
        container.BindSelf<UserDiplomacyNotification>(eager: true);
        container.BindSelf<LendedDivisionsReturnedNotification>(eager: true);
        container.BindSelf<UserTruceExpiredNotification>(eager: true);
        container.BindInterfaces<LowUserWarReadinessNotification>(eager: true);
    }
}
