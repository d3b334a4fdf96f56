namespace MapRoom.BattleView;

/// <summary>The assets that only the map renderer needs; not loaded when headless.</summary>
public sealed record MapPictureData(
    MapShapes shapes, MapCoast coast, PixelPicture paper, PixelPicture light, PixelPicture sea, PixelPicture woods,
    ProvincesNamesLayout names, SceneryModels models, SceneryDecal[] decals, MapSigns signs);
