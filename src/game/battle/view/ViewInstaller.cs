using MapRoom.Economy;

namespace MapRoom.BattleView;

/// <summary>What moves and changes on the map: troops, province elements and country names.</summary>
public sealed class ViewInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.BindInterfaces<TroopsUnits3DModelsBuffer>(andSelf: true, eager: true);
        container.Bind<IProvinceTroopsInfoProvider, ProvinceTroopsInfoProvider>();
        container.BindSelf<ProvinceIconsRenderer>();
        container.BindInterfaces<BattleWorldView>(andSelf: true);
        container.Bind<IBattleWorldModel, BattleWorldModel>();
        container.BindInterfaces<BattleWorldController>(eager: true);
        container.Bind<ITroopsUnitLevelUpdateRenderer, TroopsUnitLevelUpdateRenderer>();
        container.BindSelf<TroopsUnitsLevelUpdateHandler>(eager: true);
        container.Bind<IMapProvinceElementsRenderer, Map2DProvinceAreaRenderer>(eager: true);
        container.Bind<IMapProvinceElementsRenderer, Map2DFrontsElementsRenderer>(eager: true);
        container.Bind<IMapProvinceElementsRenderer, Map2DProvinceFortificationsRenderer>(eager: true);
        container.Bind<IMapProvinceElementsRenderer, MapProvincesTroopsDetailsRenderer>(eager: true);
        container.Bind<IMapProvinceElementsRenderer, Map2DSeaRoutesRenderer>(eager: true);
        container.BindSelf<CountryNameRenderer>(eager: true);
        container.BindSelf<ShownRelations>();
        container.Bind<IDiplomacyRelationsRenderer, DiplomacyRelationsRenderer>(eager: true);
        container.BindSelf<DiplomacyEventsHandler>(eager: true);
        container.BindSelf<TroopsSides>();
        container.BindSelf<MapPictureServices>();
        container.BindSelf<MapPictureLoader>(eager: true);
    }
}
