using MapRoom.Hud;

namespace MapRoom.BattleView;

/// <summary>Everything whose state the map renderer shows.</summary>
public sealed record MapPictureServices(
    Camera camera,
    Stage stage,
    ShownRelations relations,
    IProvincesLocalizator localizator,
    IGameLanguage language,
    IDecalsVisibilityStateProvider decalsVisibility,
    IDevicePerformanceLevelProvider performance,
    MapLookFade fade,
    MapTerrain terrain,
    WaterSurface water,
    ProvincesColorsRepository colors,
    ProvincesMarks marks,
    MapFront front,
    FortificationRenderer fortifications,
    PortsRenderer ports,
    ShadowedProvincesSegmentsRenderer shadowedProvinces,
    ProvincesNamesRenderer provincesNames,
    RangesRenderer ranges,
    TroopsTerrainHighlightRenderer highlights,
    ArrowsRenderer arrows,
    ReinforcementsTargetIcon targetIcon,
    CountryNameRenderer countryNames,
    ProvinceIconsRenderer icons,
    BattleWorldView troops,
    TroopsUnits3DModelsBuffer models,
    TroopsSides sides,
    ISelectedProvince selectedProvince,
    PointedProvince pointedProvince);
