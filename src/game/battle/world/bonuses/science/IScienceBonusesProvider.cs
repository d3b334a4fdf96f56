namespace MapRoom.World;

public interface IScienceBonusesProvider
{
    int GetScienceLevel(int initialScienceLevel);

    int GetTechnologyResearchPrice(ScienceTreeType treeType, int price);

    int GetTechnologyResearchTime(ScienceTreeType treeType, int duration);
}
