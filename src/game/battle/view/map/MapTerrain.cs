using System.Numerics;

namespace MapRoom.BattleView;

public sealed class MapTerrain(IMapGeneralConfig mapConfig, IProvincesPropertiesConfig provincesConfig) : Map3DPiece(mapConfig), IMapTerrain
{
    private readonly Vector2 _size = new Vector2(mapConfig.mapWidthInWorldUnits, mapConfig.mapHeightInWorldUnits) * mapConfig.terrainScale;

    public Vector2 world2DSize => _size;

    protected override bool ProvinceBelongsToPiece(int provinceId) =>
        provincesConfig.GetProvinceDataBy(provinceId) is { provinceOcean: false };

    protected override MapLayers GetLayersAt(MapViewCameraZoomLevel level) => level switch
    {
        MapViewCameraZoomLevel.X1View3D or MapViewCameraZoomLevel.X2View3D =>
            MapLayers.TerrainEffects | MapLayers.Fortification | MapLayers.ProvinceBorders,
        MapViewCameraZoomLevel.X3View2DLandscape => MapLayers.TerrainEffects | MapLayers.ProvinceBorders,
        MapViewCameraZoomLevel.X4View2DPolitical => MapLayers.ProvinceBorders,
        _ => MapLayers.None,
    };
}
