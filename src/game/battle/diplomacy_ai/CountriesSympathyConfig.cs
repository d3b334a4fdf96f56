namespace MapRoom.DiplomacyAi;

/// <summary>The asset "configs/sympathy/" + scenario: every two countries once, the smaller id first.</summary>
public sealed record CountriesSympathyConfig(TwoCountriesSympathyParameters[] sympathyParameters);
