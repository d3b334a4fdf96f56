namespace MapRoom.World;

internal sealed record ScienceBonusParameters(ScienceTreeType treeType) : IScienceBonusParameters;
