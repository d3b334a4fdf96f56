namespace MapRoom.Events;

internal sealed class EffectWithTimeParameters(IEventEffect effect, IInterpreter interpreter) : BaseObject, IEffectWithTimeParameters
{
    public IEventEffect effect { get; } = effect;

    /// <summary>One sentence for each effect.</summary>
    public static string Describe(params IEnumerable<IEffectWithTimeParameters> effects) =>
        string.Join(' ', effects.Select(it => $"{it.GetEffectStringWithParameters()}."));

    public string GetEffectStringWithParameters()
    {
        var text = effect.GetEffectString();
        if (effect.delay > 0)
            text = $"{interpreter.Translate("events/ID_EFFECT_WITH_DELAY").Fill("{0}", effect.delay)} {text}";
        return effect.duration switch
        {
            <= 0 => text,
            1 => $"{text} {interpreter.Translate("events/ID_EFFECT_ONE_TURN_DURATION")}",
            _ => $"{text} {interpreter.Translate("events/ID_EFFECT_WITH_DURATION").Fill("{0}", effect.duration)}",
        };
    }
}
