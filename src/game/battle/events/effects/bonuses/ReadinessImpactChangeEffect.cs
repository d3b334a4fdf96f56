using MapRoom.Commands;

namespace MapRoom.Events;

/// <summary>Changes how much one kind of occurrence does to the subject's readiness.</summary>
public class ReadinessImpactChangeEffect(
    IEventEffectInfo effectInfo, ReadinessImpactEffectParameters parameters, IReadinessBonusesRepository bonusesRepository, IRandom random)
    : BaseEventEffect(effectInfo)
{
    private readonly ActiveBonuses<ReadinessChangeAction> _activeBonuses = new(parameters.action);
    private int _percent = random.Between(parameters.min, parameters.max + 1);

    public override void Apply()
    {
        foreach (var player in effectInfo.subject1)
            _activeBonuses.Register(bonusesRepository, new EventBonus(BonusMathType.BasePercent, _percent / 100f,
                asked => asked is IReadinessActionBonusParameters change && GetConcernedCountry(change) == player.country.id));
    }

    public override void Revert() => _activeBonuses.UnregisterAll();

    public override string GetEffectString() => base.GetEffectString().Fill("[percent]", Math.Abs(_percent));

    public override void DoCustomSaveTo(BinaryWriter writer)
    {
        base.DoCustomSaveTo(writer);
        writer.Write(_percent);
    }

    public override void DoCustomRestoreFrom(BinaryReader reader)
    {
        base.DoCustomRestoreFrom(reader);
        _percent = reader.ReadInt32();
    }

    protected virtual int GetConcernedCountry(IReadinessActionBonusParameters change) => change.toCountryId;
}
