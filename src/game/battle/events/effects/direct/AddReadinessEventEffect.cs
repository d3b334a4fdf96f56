namespace MapRoom.Events;

public sealed class AddReadinessEventEffect(IEventEffectInfo effectInfo, AddReadinessEffectParameters parameters, IInterpreter interpreter)
    : DisposableEventEffect(effectInfo)
{
    /// <summary>A country may have fallen while the effect waited; it must not surrender a second time.</summary>
    public override void Apply()
    {
        foreach (var player in effectInfo.subject1.Where(player => !player.isDestroyed))
            player.readiness += parameters.amount;
    }

    public override string GetEffectString() => base.GetEffectString().Fill("[amount]", Math.Abs(parameters.amount).ToText(interpreter));
}
