namespace MapRoom.BattleView;

/// <summary>What only the picture of a map needs. Without a window nobody loads it.</summary>
public sealed record MapPictureData(
    MapShapes shapes, MapCoast coast, PixelPicture paper, PixelPicture light, PixelPicture sea, PixelPicture woods,
    ProvincesNamesLayout names, SceneryModels models, SceneryDecal[] decals, MapSigns signs);
