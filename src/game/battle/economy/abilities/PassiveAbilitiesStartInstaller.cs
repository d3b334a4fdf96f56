namespace MapRoom.Economy;

/// <summary>
/// Abilities change nearly every other rule, so they load after all of them. They come before the restore, which then overwrites
/// what an ability gives at the start.
/// </summary>
public sealed class PassiveAbilitiesStartInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container) => container.BindSelf<PassiveAbilitiesInitializer>(eager: true);
}
