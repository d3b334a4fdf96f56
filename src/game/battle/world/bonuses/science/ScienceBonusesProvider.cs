namespace MapRoom.World;

public sealed class ScienceBonusesProvider : BonusesProvider<ScienceBonusType>, IScienceBonusesProvider, IScienceBonusesRegistrator
{
    public int GetScienceLevel(int initialScienceLevel) =>
        BonusRounding.Up(GetFinalValue(ScienceBonusType.ScienceLevel, initialScienceLevel));

    public int GetTechnologyResearchPrice(ScienceTreeType treeType, int price) =>
        BonusRounding.Down(GetFinalValue<IScienceBonusParameters>(ScienceBonusType.TechnologiesPrice, price,
            new ScienceBonusParameters(treeType)));

    public int GetTechnologyResearchTime(ScienceTreeType treeType, int duration) =>
        BonusRounding.Down(GetFinalValue<IScienceBonusParameters>(ScienceBonusType.TechnologiesResearchTime, duration,
            new ScienceBonusParameters(treeType)));

    public int GetTechnologiesResearchTimeBonus(string bonusSource, ScienceTreeType treeType) =>
        BonusRounding.Up(GetBonusValue<IScienceBonusParameters>(ScienceBonusType.TechnologiesResearchTime, bonusSource,
            new ScienceBonusParameters(treeType)));
}
