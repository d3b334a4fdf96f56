namespace MapRoom.Economy;

/// <summary>Technologies that are known from the start, that end the tree, and that exist only here.</summary>
public sealed record ScienceTreeCustomization(ScienceTreeType treeType, int[] startingTechs, int[] finalTechs, int[] additionalTechs);
