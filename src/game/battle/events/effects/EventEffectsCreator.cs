namespace MapRoom.Events;

public sealed class EventEffectsCreator(
    IEventsEffectsFactory effectsFactory, IEventProvinceGenerator provinceGenerator, IInterpreter interpreter, IRandom random)
    : BaseObject, IEventEffectsCreator
{
    public IReadOnlyList<IEventEffect> CreateEffects(
        IEnumerable<EffectParameters> effectsParameters, IEventSubject subject1, IEventSubject subject2, bool withGeneratedParameters)
    {
        var effects = new List<IEventEffect>();
        foreach (var parameters in effectsParameters)
        {
            var (basic, secondary) = parameters.isSubject1Basic ? (subject1, subject2) : (subject2, subject1);
            var info = new EventEffectInfo(parameters, interpreter.Translate(parameters.effectLoc), basic, secondary);
            if (withGeneratedParameters)
                Generate(info, parameters);
            effects.Add(effectsFactory.Create(info));
        }
        return effects;
    }

    private void Generate(EventEffectInfo info, EffectParameters parameters)
    {
        info.delay = random.Between(parameters.minDelay, parameters.maxDelay + 1);
        info.duration = random.Between(parameters.minDuration, parameters.maxDuration + 1);
        info.provinces = provinceGenerator.GenerateProvinces(parameters.provincesParameters, info.subject1, info.subject2);
    }
}
