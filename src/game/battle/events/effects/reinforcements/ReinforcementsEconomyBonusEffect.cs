using MapRoom.Economy;

namespace MapRoom.Events;

/// <summary>Base of the effects that change a number of the chosen offers.</summary>
public abstract class ReinforcementsEconomyBonusEffect : ReinforcementsEventEffect
{
    private readonly IEconomyBonusesRepository _bonusesRepository;
    private readonly ActiveBonuses<EconomyBonusType> _activeBonuses;
    private int _finalChangeValue;

    protected ReinforcementsEconomyBonusEffect(
        EconomyBonusType bonusType,
        IEventEffectInfo effectInfo,
        ReinforcementsEffectParametersWithMinMax parameters,
        IReinforcementsRepository reinforcementsRepository,
        IRandom random,
        IEconomyBonusesRepository bonusesRepository,
        ITroopsUnitsFactory troopsUnitsFactory) : base(effectInfo, parameters, reinforcementsRepository, random, troopsUnitsFactory)
    {
        _bonusesRepository = bonusesRepository;
        _activeBonuses = new ActiveBonuses<EconomyBonusType>(bonusType);
        _finalChangeValue = random.Between(parameters.min, parameters.max + 1);
    }

    public override void Apply()
    {
        foreach (var (countryId, offers) in countryReinforcements)
            _activeBonuses.Register(
                _bonusesRepository.GetRegistatorForCountry(countryId),
                CreateBonus([.. offers.Select(offer => offer.id)], _finalChangeValue));
    }

    public override void Revert() => _activeBonuses.UnregisterAll();

    public override string GetEffectString() => base.GetEffectString().Fill("[change_value]", Math.Abs(_finalChangeValue));

    public override void DoCustomSaveTo(BinaryWriter writer)
    {
        base.DoCustomSaveTo(writer);
        writer.Write(_finalChangeValue);
    }

    public override void DoCustomRestoreFrom(BinaryReader reader)
    {
        base.DoCustomRestoreFrom(reader);
        _finalChangeValue = reader.ReadInt32();
    }

    protected abstract IBonus CreateBonus(HashSet<string> reinforcementsIds, int changeValue);
}
