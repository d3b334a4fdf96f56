namespace MapRoom.Economy;

/// <summary>What the countries' abilities share and save. <see cref="PassiveAbilitiesStartInstaller"/> creates the abilities.</summary>
public sealed class PassiveAbilitiesInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.Bind<ISuccessDiplomacyActionsProvider, SuccessDiplomacyActionsProvider>();
        container.BindInterfaces<CaptureProvinceRewardAbilityProgressChunk>();
        container.BindInterfaces<FreeReinforcementBonusAbilityProgressChunk>();
        container.BindSelf<ReinforcementsPurchases>();
        container.BindInterfaces<VolunteersSpawner>();
    }
}
