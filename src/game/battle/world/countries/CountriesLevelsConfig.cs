namespace MapRoom.World;

/// <summary>The asset "configs/countries_levels": the experience that each level requires.</summary>
public sealed record CountriesLevelsConfig(int[] experience);
