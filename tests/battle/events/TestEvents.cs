using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>Writes events as the content does, and lets them happen.</summary>
internal static class TestEvents
{
    public const int User = -1, None = -1;

    public static readonly EventProvincesParameters NoProvinces = new([], isKey: false, isStrategical: false, isArmed: false,
        isOcean: false, None, None, None, 0, 0);

    /// <summary>Every living country.</summary>
    public static readonly SubjectParameters Anybody =
        new([], isAlliance: false, isPlayerNeighbour: false, CountriesRelations.None, minAmount: -1, maxAmount: -1,
            isMilitaryPowerImportant: false, 0);

    public static SubjectParameters Countries(params int[] ids) => Anybody with { specificCountriesIds = ids };

    public static EffectParameters Effect(string type, string parameters, int delay = 0, int duration = 0) =>
        new(index: 0, type, parameters, "effect", isSubject1Basic: true, delay, delay, duration, duration, NoProvinces);

    /// <summary>Its first subject is the main country, its second the Blues.</summary>
    public static EventParameters Event(string id, params EffectParameters[] effects) => new(
        id, isWithOptions: false, nameId: id, "text", [], ["result 0", "result 1"], isImportant: false,
        [.. effects.Select((effect, index) => effect with { index = index })], [], Countries(User), Countries(Nation.Blue), 0, 0);

    public static EventParameters Choice(string id, params EffectParameters[] secondOption) =>
        Event(id) with { isWithOptions = true, effectsForOption2 = Event(id, secondOption).effectsForOption1 };

    /// <summary>It needs a country that does not take part.</summary>
    public static EventParameters Impossible(string id) => Event(id, Effect("add_readiness", "{}")) with { subject1 = Countries(77) };

    public static SmallBattlePlan With(this SmallBattlePlan plan, params EventParameters[] events)
    {
        plan.Assets["configs/events_info"] = new EventsConfig(events);
        return plan;
    }

    public static bool Befall(this RulesBattle battle, string eventId, int countryId = User) =>
        battle.Get<IEventsParametersCreator>().CreateEvent(eventId, None, canBeRepeated: true, countryId);

    /// <summary>Answers the oldest choice and returns the text of its result.</summary>
    public static string Choose(this RulesBattle battle, int option)
    {
        var model = battle.Get<IEventWithOptionsModel>();
        model.SetEventInfo(battle.Get<IEventsWithOptionsQueue>().GetEventAt(0));
        return model.ApplyOption(option).description;
    }

    public static IReadOnlyList<INotificationInfo> News(this RulesBattle battle) =>
        battle.Get<IBattleNotificationsQueue>().GetPendingNotifications();
}
