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
            _activeBonuses.Register(bonusesRepository, CreateBonus(player.country.id, _percent / 100f));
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

    protected virtual IBonus CreateBonus(int countryId, float share) => new ReadinessImpactChangeCountryBonus(countryId, share);

    private sealed class ReadinessImpactChangeCountryBonus(int toCountryId, float share) : EventBonus(BonusMathType.BasePercent, share)
    {
        protected override bool Concerns(object? parameters) => (parameters as IReadinessActionBonusParameters)?.toCountryId == toCountryId;
    }
}
