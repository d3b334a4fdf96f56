namespace MapRoom.Hud;

/// <summary>Binds the user's input on the battle map.</summary>
public sealed class InputInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.Bind<IUserTroopsMover, UserTroopsMover>();
        container.Bind<ISelectedProvince, SelectedProvince>();
        container.BindInterfaces<ProvincesTouchHandler>(eager: true);
        container.Bind<IUserMovesEventsProvider, UserMovesEventsProvider>(eager: true);
        container.Bind<IProvincesTroopsDragHandler, ProvincesTroopsDragHandler>(eager: true);
    }
}
