namespace MapRoom.Events;

/// <summary>Base of the effects that happen once. They never run for a duration, or each restore would apply them again.</summary>
public abstract class DisposableEventEffect(IEventEffectInfo effectInfo) : BaseEventEffect(effectInfo)
{
    public sealed override bool isDisposable => true;

    public sealed override void Revert()
    {
    }
}
