using System.Text.RegularExpressions;

namespace MapRoom.ContentCheck;

/// <summary>
/// Are the events' texts true whenever they can come? Events know no date, come in peace too, and take what the button does not tell.
/// </summary>
public sealed class EventTextsStayTrue : IContentCheck
{
    private static readonly Dictionary<string, (Regex Season, Regex War)> Words = new()
    {
        ["en"] = (
            new(@"\b(January|February|March|April|May|June|July|August|September|October|November|December)\b"
                + @"|\b(?i:spring|summer|autumn|winter|frost|snow|harvest)"),
            new(@"(?i)\b(enem(y|ies)|front|the other side)\b")),
        ["ru"] = (
            new(@"(?i)\b(январ|феврал|март|апрел|ма[йяе]\b|июн|июл|август|сентябр|октябр|ноябр|декабр"
                + @"|весн|весен|лет(о|а|у|ом|е|н\w*)\b|осен|зим|мороз|снег|урожа)"),
            new(@"(?i)\b(противник|враг|фронт|той сторон)")),
    };

    public void Run(Pack pack, Faults faults)
    {
        var events = pack.Get<EventsConfig>("configs/events_info").events;
        foreach (var (language, (season, war)) in Words)
            foreach (var it in events)
                Check(it, pack.Texts[language], season, war, faults.In($"texts/{language}/events"));
    }

    private static void Check(EventParameters it, IReadOnlyDictionary<string, string> texts, Regex season, Regex war, Faults faults)
    {
        var effects = it.effectsForOption1.Concat(it.effectsForOption2);
        var needsEnemy = it.subject2.relationsToUser == CountriesRelations.Enemy && effects.Any(effect => !effect.isSubject1Basic);
        foreach (var term in it.optionsLocIds.Concat(it.resultsLocIds).Append(it.nameId).Append(it.descriptionId).Distinct())
        {
            var text = texts.GetValueOrDefault(term, "");
            faults.At(term).Expect(!season.IsMatch(text), $"speaks of «{season.Match(text)}», but {it.id} comes at any time of the year");
            faults.At(term).Expect(needsEnemy || !war.IsMatch(text),
                $"speaks of «{war.Match(text)}», but {it.id} comes in peace too: it needs an effect on an enemy as its second subject");
        }
        foreach (var (term, option) in it.optionsLocIds.Zip([it.effectsForOption1, it.effectsForOption2]))
            faults.At(term).Expect(!option.Any(IsCost) || texts.GetValueOrDefault(term, ":").Contains(':'),
                "costs the player something; say so after a colon");
    }

    private static bool IsCost(EffectParameters it) =>
        it.isSubject1Basic && EventEffectKind.All.TryGetValue(it.effectType, out var kind) && kind.Parse(it.effectParameters) switch
        {
            AddResourcesEffectParameters change => change.max < 0,
            AddReadinessEffectParameters change => change.amount < 0,
            AddDiplomacyPointsParameters change => change.amount < 0,
            ResourcesEffectParameters change => change.percent < 0,
            ResearchPriceParameters change => change.percent > 0,
            ResearchTimeParameters change => change.turns > 0,
            ReinforcementsEffectParametersWithMinMax change => change.min > 0,
            ReinforcementsEffectParameters => true,
            _ => false,
        };
}
