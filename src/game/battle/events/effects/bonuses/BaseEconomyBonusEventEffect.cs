namespace MapRoom.Events;

/// <summary>Base of the effects that change the turn income by a share.</summary>
public abstract class BaseEconomyBonusEventEffect(
    IEventEffectInfo effectInfo, ResourcesEffectParameters parameters, IEconomyBonusesRepository bonusesRepository,
    IInterpreter interpreter)
    : BaseEventEffect(effectInfo)
{
    private readonly ActiveBonuses<EconomyBonusType> _activeBonuses = new(EconomyBonusType.ResourcesIncome);

    public override void Apply()
    {
        foreach (var player in effectInfo.subject1)
            _activeBonuses.Register(bonusesRepository.GetRegistatorForCountry(player.country.id), CreateBonus(parameters.percent / 100));
    }

    public override void Revert() => _activeBonuses.UnregisterAll();

    public override string GetEffectString() =>
        base.GetEffectString().Fill("[percent]", MathF.Round(Math.Abs(parameters.percent), 1).ToText(interpreter));

    protected abstract IBonus CreateBonus(float share);
}
