namespace MapRoom.Events;

public sealed class EventsEffectsFactory(ServiceContainer instantiator) : BaseObject, IEventsEffectsFactory
{
    public IEventEffect Create(IEventEffectInfo effectInfo)
    {
        var kind = EventEffectKind.All.GetValueOrDefault(effectInfo.effectType)
            ?? throw new InvalidDataException($"Unknown type of the event effect: {effectInfo.effectType}");
        return (IEventEffect)instantiator.Create(kind.effectClass, effectInfo, kind.Parse(effectInfo.parameters));
    }
}
