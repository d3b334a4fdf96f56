using MapRoom.Missions;

namespace MapRoom.Saves;

/// <summary>Comes after all services whose state is saved, so that everything is loaded when the stored battle is restored.</summary>
public sealed class SavesInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.Bind<IBattleProgressSaveEvent, NewTurnStartedSaveEvent>();
        container.Bind<IBattleProgressSaveEvent, UserPlayerCommandsAmountChangedSaveEvent>();
        container.Bind<IBattleProgressSaveEvent, UserPlayerResourcesChangedSaveEvent>();
        container.Bind<IBattleProgressSaveEvent, UserPlayerCommandTroopsChangedSaveEvent>();
        container.Bind<IBattleProgressSaveEvent, EventAppliedSaveEvent>();
        container.Bind<IBattleProgressSaveEvent, SpecialTasksShownSaveEvent>();
        container.Bind<IBattleProgressSaveEvent, DiplomacyOfferRespondedSaveEvent>();
        container.Bind<IBattleProgressSaveEvent, CountriesRelationChangedSaveEvent>();
        container.Bind<IBattleProgressSaveEvent, NotificationsAmountChangedSaveEvent>();
        container.Bind<IBattleProgressSaveEvent, LendedDivisionsSentSaveEvent>();
        container.Bind<IBattleProgressSaveEvent, DiplomacyPointsChangedSaveEvent>();
        container.Bind<IBattleProgressChunk, PlayersProgressChunk>();
        container.Bind<IBattleProgressChunk, UserTroopsMoverProgressChunk>();
        container.Bind<IBattleProgressChunk, PendingReinforcementsProgressChunk>();
        container.Bind<IBattleProgressChunk, UserDiplomacyPointsProgressChunk>();
        container.Bind<IBattleProgressChunk, AIDiplomacyOffersProgressChunk>();
        container.Bind<IBattleProgressChunk, LendedDivisionsProgressChunk>();
        container.BindSelf<MissionsInitializer>(eager: true);
        container.Bind<IBattleFingerprint, BattleFingerprint>();
        container.BindSelf<RestoredBattleCheck>();
        container.BindSelf<DamagedBattleRestart>(eager: true);
        container.BindSelf<UnrestoredVictory>();
        container.BindInterfaces<BattleProgressFile>(eager: true);
        container.BindSelf<BattleProgress>(eager: true);
        container.BindSelf<AfterDefeatProgressCleaner>(eager: true);
    }
}
