using MapRoom.Events;

namespace MapRoom.ContentCheck;

/// <summary>Does each event have effects that exist, last as long as they must, and take provinces only when they mean some?</summary>
public sealed class EffectsAreKnown : IQuestion
{
    private static readonly string[] Immediate = ["add_resources", "add_readiness", "add_diplomacy_points", "guerrilla_uprising"];
    private static readonly string[] Lasting =
    [
        "block_reinforcements", "reinforcements_cooldown", "reinforcements_hire_price", "readiness_action", "readiness_action_from",
        "research_price_change", "research_time_change", "resources_income", "resources_gift",
    ];

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var effects = pack.Get<EventsConfig>("configs/events_info").events
            .SelectMany(it => it.effectsForOption1.Concat(it.effectsForOption2).Select(effect => (effect, place: $"configs/events_info.json: {it.id}, effect {effect.index}"))).ToArray();
        return Find.Unknown("effect", effects.Select(it => (it.effect.effectType, it.place)), Immediate.Concat(Lasting))
            .Concat(effects.SelectMany(it => FindFaults(it.effect).Select(fault => $"{it.place}: {fault}")));
    }

    private static IEnumerable<string> FindFaults(EffectParameters it)
    {
        if (it.minDelay < 0 || it.minDelay > it.maxDelay || it.minDuration < 0 || it.minDuration > it.maxDuration)
            yield return "delays and durations must be 0 or more, the shortest first";
        if (Immediate.Contains(it.effectType) ? it.maxDuration > 0 : it.minDuration < 1)
            yield return $"{it.effectType} lasts {it.minDuration} to {it.maxDuration} turns, expected {(Immediate.Contains(it.effectType) ? "0" : "1 or more, or it never ends")}";
        var provinces = it.provincesParameters;
        if (provinces.specificProvincesIds.Length == 0 && it.effectType != "guerrilla_uprising" && (provinces.minAmount, provinces.maxAmount) != (0, 0))
            yield return "takes provinces that it does not use; minAmount and maxAmount must be 0";
    }
}
