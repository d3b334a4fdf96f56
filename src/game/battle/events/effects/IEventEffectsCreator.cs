namespace MapRoom.Events;

public interface IEventEffectsCreator
{
    /// <summary>Without generated parameters, delay, duration and provinces are left for a saved battle to fill in.</summary>
    IReadOnlyList<IEventEffect> CreateEffects(
        IEnumerable<EffectParameters> effectsParameters, IEventSubject subject1, IEventSubject subject2, bool withGeneratedParameters);
}
