using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

[Collection("Screens")]
public sealed class EventWindowsTests
{
    private const string Window = nameof(EventWithOptionsWidget), Choice = "ev_refugees_g";
    private const int Serbia = 156, Paris = 35;

    private static readonly BattleStart France = new("Europe1939", EuropeNation.France);

    private readonly Store _store = new();

    [Fact]
    public void A_choice_is_asked_in_the_turn_that_brings_it_and_again_after_a_restart_until_it_is_answered()
    {
        IEnumerable<string> shown;
        using (var game = QuietBattle.Begin(_store, France))
        {
            game.Schedule(Choice);
            game.LetOthersMove();
            game.PlayBackUntil(Window);
            game.Press(Key.Escape);
            shown = game.TextsOf(Window);
        }
        using (var game = new TestedGame(_store))
        {
            game.WaitForWindow(Window);
            var home = game.Get<IProvincesRepository>().GetProvinceBy(Paris).center;
            Assert.True(game.Get<IMapViewCamera>().PointVisible(home, screenRectOffset: 100));
            var resources = game.Get<IPlayer>().availableResources;
            game.Click($"{Window}/options0");
            game.WaitForWindow("NotificationsWidget");
            var price = resources - game.Get<IPlayer>().availableResources;
            Assert.Equal(
            [
                "Refugees at the border", "Thousands of people with carts and bundles wait at the barrier.",
                "Let them in: it costs money and raises spirits   "
                    + $"{Icon("resources")} −{price}  {Icon("readiness")} +4%  {Icon("diplomacy_points")} +1",
                $"Send blankets, close the border: some are ashamed   {Icon("readiness")} −0.5%",
            ], shown);
            Assert.Contains($"Schools become shelters. Many newcomers soon work in the factories.<br><br>We lose {price} resources.",
                game.TextOf("NotificationsWidget"),
                StringComparison.Ordinal);
        }
        using var last = new TestedGame(_store);
        last.WaitUntil(() => !last.Get<LoadingController>().isLoading, "the battle has loaded");
        Assert.Equal(0, last.Get<IEventsWithOptionsQueue>().eventsCount);
    }

    [Fact]
    public void Every_choice_has_room_in_its_window_in_both_languages()
    {
        using var game = QuietBattle.Begin(_store, France);
        var choices =
            Json.Read<EventsConfig>(new ContentFolder(Folders.Content), "configs/events_info").events.Where(it => it.isWithOptions);
        var user = new EventSubject([game.Get<IPlayer>()], "We");
        IReadOnlyList<IEventEffect> Create(IEnumerable<EffectParameters> effects) =>
            game.Get<IEventEffectsCreator>().CreateEffects(effects, user, user, withGeneratedParameters: false);
        foreach (var (language, choice) in game.Get<TextBook>().Languages.SelectMany(language => choices.Select(it => (language, it))))
        {
            game.Get<TextBook>().SetLanguage(language);
            var (first, second) = (Create(choice.effectsForOption1), Create(choice.effectsForOption2));
            var shown = new EventInfo(new EventCommonInfo(choice), [], [], first, second) { mainCountryId = TestEvents.User, repeat = 0 };
            game.Get<IEventsWithOptionsController>().Show(shown, closedDelegate: null);
            game.PlayBackUntil(Window);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_uprising_is_fought_and_shown_in_the_turn_that_brings_it(bool isLeftBefore)
    {
        var game = QuietBattle.Begin(_store, France);
        game.Get<IBattle>().GetPlayer(game.Get<IBattle>().GetProvinceOwnerId(Serbia))!.army.RemoveTroopsFrom(Serbia);
        game.Get<IBattle>().OccupyProvince(Serbia, game.Get<IPlayer>());
        game.Schedule("ev_rising_serbia");
        game.LetOthersMove();
        if (isLeftBefore)
        {
            Assert.Equal([Serbia], game.Get<IGuerrillaUpsiringCommandApplicator>().pendingProvinces);
            game.Dispose();
            game = new TestedGame(_store);
            game.WaitUntil(() => !game.Get<LoadingController>().isLoading, "the battle has loaded");
        }
        using var last = game;
        var battle = game.Get<IBattle>();

        game.Get<IPendingMovieClipsSequence>().SkipAnimations();
        game.WaitUntil(() => !game.PutAwayWindow() && battle.GetProvinceOwnerId(Serbia) == Nation.Guerrillas, "the uprising has won");

        Assert.Equal(2, battle.turnNumber);
        Assert.True(game.Get<IMapViewCamera>().PointVisible(battle.GetProvinceBy(Serbia).center, screenRectOffset: 0));
    }

    private static string Icon(string name) => $"<sprite=\"icons\" name=\"{name}\">";
}
