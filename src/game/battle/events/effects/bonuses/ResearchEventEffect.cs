using MapRoom.Economy;

namespace MapRoom.Events;

/// <summary>Base of the effects on research in some trees, or in all.</summary>
public abstract class ResearchEventEffect(
    IEventEffectInfo effectInfo, ScienceBonusType bonusType, ScienceTreeType[]? trees, IScienceBonusesRepository bonusesRepository,
    IInterpreter interpreter) : BaseEventEffect(effectInfo)
{
    private readonly ActiveBonuses<ScienceBonusType> _activeBonuses = new(bonusType);

    /// <summary>The change as the text gives it.</summary>
    protected abstract float amount { get; }

    public override void Apply()
    {
        foreach (var player in effectInfo.subject1)
            _activeBonuses.Register(bonusesRepository.GetRegistatorForCountry(player.country.id), CreateBonus());
    }

    public override void Revert() => _activeBonuses.UnregisterAll();

    public override string GetEffectString()
    {
        var text = base.GetEffectString().Fill("[percent]", Math.Abs(amount).ToText(interpreter));
        return trees == null
            ? text
            : text.Fill("[tree]",
                string.Join(", ", trees.Select(CountryScience.GetNameIdOfTree).Select(interpreter.Translate)).ToLowerInvariant());
    }

    protected abstract IBonus CreateBonus();

    private protected abstract class ResearchBonus(BonusMathType mathType, float value, ScienceTreeType[]? trees)
        : EventBonus(mathType, value)
    {
        protected override bool Concerns(object? parameters) =>
            parameters is IScienceBonusParameters research && (trees is null or [] || trees.Contains(research.treeType));
    }
}
