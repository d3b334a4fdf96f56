namespace MapRoom.World;

public interface IScienceBonusesRegistrator : IBonusesRegistator<ScienceBonusType>
{
    int GetTechnologiesResearchTimeBonus(string bonusSource, ScienceTreeType treeType);
}
