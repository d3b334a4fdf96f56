namespace MapRoom.Framework;

public sealed record ProvinceLocalizationParameters(int id, string english, string russian);
