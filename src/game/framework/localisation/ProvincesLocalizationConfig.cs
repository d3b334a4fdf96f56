namespace MapRoom.Framework;

/// <summary>The asset "configs/map/" + map + "/localization": the names of all provinces of one map.</summary>
public sealed record ProvincesLocalizationConfig(ProvinceLocalizationParameters[] provinces);
