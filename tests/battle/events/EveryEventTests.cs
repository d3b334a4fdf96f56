using System.Text.RegularExpressions;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>The events and special tasks of the content, in the battles of the countries that can meet them.</summary>
public sealed partial class EveryEventTests
{
    private static readonly ContentFolder Content = new(Folders.Content);

    private readonly TextBook _texts = new(Content);

    [Fact]
    public void Every_event_can_happen_with_each_option_and_is_told_in_full_words()
    {
        var left = Json.Read<EventsConfig>(Content, "configs/events_info").events.ToDictionary(it => it.id);
        foreach (var pair in Json.Read<EventsChainsConfig>(Content, "configs/events_chains").eventsChainsForPairs)
        {
            var untried = pair.events.Select(it => left.GetValueOrDefault(it.id)).OfType<EventParameters>().ToArray();
            if (untried.Length == 0)
                continue;
            using var battle = Begin(pair.scenarioId, pair.countryId);
            foreach (var it in untried.Where(it => InEveryLanguage(() => TryEveryOption(battle, it))))
                left.Remove(it.id);
        }

        Assert.Empty(left.Keys);
    }

    [Fact]
    public void Every_special_task_can_be_made_and_is_told_in_full_words()
    {
        foreach (var list in Json.Read<SpecialTasksConfig>(Content, "configs/spec_tasks").tasks)
        {
            using var battle = Begin(list.scenarioId, list.countryId);
            Assert.All(list.tasks, it => InEveryLanguage(() =>
            {
                var task = battle.Get<ITaskCreator>().CreateTask(it.taskParameters);
                Assert.DoesNotMatch(Unfinished(), $"{task.shortDescription} {task.GetFullDescription(isPerformed: false)}");
                return true;
            }));
        }
    }

    /// <summary>An unfilled placeholder, an untranslated term, a double full stop, or "we" with the verb of a country.</summary>
    [GeneratedRegex(@"[\[\]{}]|(events|missions|science)/ID_|\.\s*\.|We</as> [a-z]+s\b")]
    private static partial Regex Unfinished();

    private static bool TryEveryOption(EuropeBattle battle, EventParameters it)
    {
        for (var option = 0; option < (it.isWithOptions ? 2 : 1); option++)
        {
            foreach (var player in battle.Get<IPlayersRepository>().All())
                player.readiness = 80;
            if (!battle.Befall(it.id))
                return false;
            var told = it.isWithOptions ? battle.Choose(option) : battle.News()[^1].description;
            Assert.DoesNotMatch(Unfinished(), told);
            Assert.DoesNotContain(battle.Get<IPlayer>().country.localizedName, told, StringComparison.Ordinal); // the player is "we"
        }
        return true;
    }

    private bool InEveryLanguage(Func<bool> works) => _texts.Languages.All(language =>
    {
        _texts.SetLanguage(language);
        return works();
    });

    private EuropeBattle Begin(string scenario, int countryId) => new(countryId, seed: 1, scenario, change: plan =>
        plan.Installers.Add(new Bindings(container =>
        {
            container.BindInstance<IInterpreter>(new LocalizationInterpreter(_texts));
            container.Bind<ITaskParser, TaskParser>();
            container.Bind<ITasksFactory, TasksFactory>();
            container.Bind<ITaskCreator, BattleTaskCreator>();
        })));
}
