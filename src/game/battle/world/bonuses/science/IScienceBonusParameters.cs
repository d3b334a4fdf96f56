namespace MapRoom.World;

public interface IScienceBonusParameters
{
    ScienceTreeType treeType { get; }
}
