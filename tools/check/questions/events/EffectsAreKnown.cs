/*
 * Checks the type, delay, duration and provinces of each effect that an event can have. Ask walks
 * the effects of both options and narrows the fault collector to file, event and effect, so Check
 * needs to state only the rule. A new effect type must be entered in Immediate or Lasting, which
 * decides its rule for duration.
 */
using MapRoom.Events;

namespace MapRoom.ContentCheck;

/// <summary>Does each event have effects that exist, last as long as they must, and take provinces only when they mean some?</summary>
public sealed class EffectsAreKnown : IQuestion
{
    private const string Address = "configs/events_info", Uprising = "guerrilla_uprising";
    private static readonly string[] Immediate = ["add_resources", "add_readiness", "add_diplomacy_points", Uprising];
    private static readonly string[] Lasting =
    [
        "block_reinforcements", "reinforcements_cooldown", "reinforcements_hire_price", "readiness_action", "readiness_action_from",
        "research_price_change", "research_time_change", "resources_income", "resources_gift",
    ];
    /// <summary>
    /// Static fields are initialised in the order of the text, so this must stay below the two
    /// arrays it spreads.
    /// </summary>
    private static readonly string[] All = [.. Immediate, .. Lasting];

    public void Ask(Pack pack, Faults faults)
    {
        foreach (var it in pack.Get<EventsConfig>(Address).events)
            foreach (var effect in it.effectsForOption1.Concat(it.effectsForOption2))
                Check(effect, faults.In(Address).At(it.id).At($"effect {effect.index}"));
    }

    private static void Check(EffectParameters it, Faults faults)
    {
        var provinces = it.provincesParameters;
        faults.Known("effect", it.effectType, All);
        faults.Expect(it.minDelay >= 0 && it.minDelay <= it.maxDelay, "minDelay must be 0 or more and at most maxDelay");
        faults.Expect(it.minDuration >= 0 && it.minDuration <= it.maxDuration, "minDuration must be 0 or more and at most maxDuration");
        // Together with the rule above, a maxDuration of 0 leaves only 0 for minDuration.
        faults.Expect(!Immediate.Contains(it.effectType) || it.maxDuration == 0, $"{it.effectType} happens at once; its duration must be 0");
        faults.Expect(!Lasting.Contains(it.effectType) || it.minDuration > 0,
            $"{it.effectType} needs a duration of 1 or more, or it never ends");
        // Other effects pass with both amounts at 0, or with provinces listed by id. Amounts of 0
        // to 2 with an empty list are a fault.
        faults.Expect(it.effectType == Uprising || provinces is { minAmount: 0, maxAmount: 0 } or { specificProvincesIds.Length: > 0 },
            "takes provinces that it does not use; minAmount and maxAmount must be 0");
    }
}
