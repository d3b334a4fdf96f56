namespace MapRoom.BattleView;

public sealed class WaterSurface(IMapGeneralConfig mapConfig, IProvincesPropertiesConfig provincesConfig)
    : Map3DPiece(mapConfig), IWaterSurface
{
    protected override bool ProvinceBelongsToPiece(int provinceId) =>
        provincesConfig.GetProvinceDataBy(provinceId) is { provinceOcean: true };

    protected override MapLayers GetLayersAt(MapViewCameraZoomLevel level) => level switch
    {
        MapViewCameraZoomLevel.X1View3D or MapViewCameraZoomLevel.X2View3D or MapViewCameraZoomLevel.X3View2DLandscape =>
            MapLayers.TerrainEffects | MapLayers.SeaRoutes | MapLayers.ProvinceBorders,
        MapViewCameraZoomLevel.X4View2DPolitical => MapLayers.SeaRoutes | MapLayers.ProvinceBorders,
        _ => MapLayers.None,
    };
}
