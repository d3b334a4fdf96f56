namespace MapRoom.Events;

public sealed class GuerrillaUprisingEffect(
    IEventEffectInfo effectInfo,
    GuerrillaUprisingParameters[] parameters,
    ITroopsUnitsFactory unitsFactory,
    IGuerrillaUpsiringCommandApplicator commandApplicator) : DisposableEventEffect(effectInfo)
{
    public override void Apply()
    {
        var types = parameters.SelectMany(entry => Enumerable.Repeat(entry.unitsType, Math.Max(0, entry.amount)));
        foreach (var provinceId in effectInfo.provinces)
            commandApplicator.AddAttackCommand(provinceId, unitsFactory.CreateGuerrillas(types));
    }
}
