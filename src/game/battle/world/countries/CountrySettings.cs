namespace MapRoom.World;

public sealed record CountrySettings(
    string systemName,
    int id,
    Rgba provincesColor,
    TroopsSetType troopsSet,
    string flagSpriteName,
    int techsResearchAmount,
    string countryNameId);
