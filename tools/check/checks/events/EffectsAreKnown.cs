namespace MapRoom.ContentCheck;

/// <summary>Does each event have effects that exist, last as long as they must, and take provinces only when they mean some?</summary>
public sealed class EffectsAreKnown : IContentCheck
{
    private const string Address = "configs/events_info", Uprising = "guerrilla_uprising";

    public void Run(Pack pack, Faults faults)
    {
        foreach (var it in pack.Get<EventsConfig>(Address).events)
            foreach (var effect in it.effectsForOption1.Concat(it.effectsForOption2))
                Check(effect, faults.In(Address).At(it.id).At($"effect {effect.index}"));
    }

    private static void Check(EffectParameters it, Faults faults)
    {
        var provinces = it.provincesParameters;
        faults.Known("effect", it.effectType, [.. EventEffectKind.All.Keys]);
        faults.Expect(it.minDelay >= 0 && it.minDelay <= it.maxDelay, "minDelay must be 0 or more and at most maxDelay");
        faults.Expect(it.minDuration >= 0 && it.minDuration <= it.maxDuration, "minDuration must be 0 or more and at most maxDuration");
        faults.Expect(it.effectType == Uprising || provinces is { minAmount: 0, maxAmount: 0 } or { specificProvincesIds.Length: > 0 },
            "takes provinces that it does not use; minAmount and maxAmount must be 0");
        if (EventEffectKind.All.TryGetValue(it.effectType, out var kind))
            CheckAsKind(it, kind, faults);
    }

    private static void CheckAsKind(EffectParameters it, EventEffectKind kind, Faults faults)
    {
        faults.Expect(!kind.isDisposable || it.maxDuration == 0, $"{it.effectType} happens at once; its duration must be 0");
        faults.Expect(kind.isDisposable || it.minDuration > 0, $"{it.effectType} needs a duration of 1 or more, or it never ends");
        try
        {
            CheckAmounts(kind.Parse(it.effectParameters), faults);
        }
        catch (InvalidDataException error)
        {
            faults.Add(error.Message);
        }
    }

    private static void CheckAmounts(object parameters, Faults faults)
    {
        faults.Expect(parameters is not ReinforcementsEffectParameters { amount: < 1 }, "the amount of offers must be 1 or more");
        if (parameters is not GuerrillaUprisingParameters[] units)
            return;
        faults.Expect(units.Length > 0 && units.All(entry => entry.amount >= 1),
            "an uprising needs units, and each amount must be 1 or more");
        faults.Expect(units.Sum(entry => entry.amount) <= PlayerArmy.MAX_UNITS_IN_DIVISION,
            "an uprising has more units than a province holds");
    }
}
