namespace MapRoom.Events;

public sealed class AddReadinessEventEffect(
    IEventEffectInfo effectInfo, AddReadinessEffectParameters parameters, IPlayer user, IInterpreter interpreter)
    : AmountEventEffect(effectInfo, user, interpreter, "events/ID_PRICE_READINESS")
{
    protected override float amount => parameters.amount;

    /// <summary>A country may have fallen while the effect waited; it must not surrender a second time.</summary>
    public override void Apply()
    {
        foreach (var player in effectInfo.subject1.Where(player => !player.isDestroyed))
            player.readiness += parameters.amount;
    }
}
