namespace MapRoom.Events;

public interface IEventsEffectsFactory
{
    IEventEffect Create(IEventEffectInfo effectInfo);
}
