namespace MapRoom.Events;

public interface IEventEffectsInitializer
{
    /// <summary>Starts the effects of one option: those without a delay have taken hold when it returns.</summary>
    IReadOnlyList<IEffectWithTimeParameters> CreateEffects(IEventInfo eventInfo, int optionNumber);
}
