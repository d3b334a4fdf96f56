using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class HudNumbersTests
{
    private readonly Stub<IBattleHudInfoPanel> _panel = new();
    private readonly Stub<ICinema> _cinema = new();
    private readonly List<IMovieClip> _clips = [];

    [Theory]
    [InlineData("en", 1, "01/09/1939")]
    [InlineData("en", 2, "15/09/1939")]
    [InlineData("ru", 27, "30.08.1940")]
    public void A_turn_lasts_two_weeks(string language, int turn, string expected)
    {
        var texts = new TextBook(new ContentFolder(Folders.Content));
        texts.SetLanguage(language);
        Assert.Equal(expected, Read(new LocalizationInterpreter(texts), turn).turnDate);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.01f, 1)]
    [InlineData(1.99f, 1)]
    [InlineData(100, 100)]
    public void Only_a_country_that_surrenders_shows_no_readiness(float readiness, int shown) =>
        Assert.Equal(shown, Read(new KeysAsTexts(), readiness: readiness).userReadiness);

    [Fact]
    public void Numbers_change_at_once_or_when_the_replay_comes_to_what_has_changed_them()
    {
        using var battle = new SmallBattlePlan { Installers = { new Goals(), new Bindings(Bind) } }
            .Put(8, TroopsUnitType.Tanks, Place.BlueBorder).Begin();
        var tracker = battle.Get<IEndGameTracker>();
        tracker.SetGoals(
            Goals.Create(battle, TaskType.CaptureProvinces, """{"provincesIds":[1,2,3,4],"shouldBeOwned":true}"""), new EndlessGoal());
        var shown = new List<(int Resources, int Missing)>();
        _panel.Do(nameof(IBattleHudInfoPanel.TakeSnapshot), () =>
        {
            var now = (battle.Reds.availableResources, tracker.victoryGoalCounterValue);
            return (HudCounterMovieClipFinished)(() => shown.Add(now));
        });
        battle.Get<HudCounterMovieClipProducer>().OnMovieClipCreated += _clips.Add;

        battle.Reds.availableResources = 7;
        Assert.Equal((7, 1), Assert.Single(shown.Distinct()));
        shown.Clear();

        battle.Reds.FinishMoves();
        foreach (var (source, target) in new[] { (Place.BlueBorder, Place.RedBorder), (Place.RedBorder, Place.RedCapital) })
        {
            battle.Order(BattleCommandType.Attack, source, target);
            battle.Apply();
            battle.Blues.army.PrepareForNewTurn();
        }
        Assert.Empty(shown);
        _clips.ForEach(clip => clip.Play(showAnimations: false, MapViewCameraZoomLevel.X1View3D, finishedCallback: null));
        Assert.Equal([1, 2, 3], shown.Select(numbers => numbers.Missing).Distinct());
    }

    private static BattleStateInfo Read(IInterpreter interpreter, int turn = 1, float readiness = 0)
    {
        var user = new Stub<IPlayer>().With(nameof(IPlayer.readiness), readiness);
        var battle = new Stub<IBattle>().With(nameof(IBattle.userPlayer), user.Object).With(nameof(IBattle.turnNumber), turn);
        return new BattleStateInfo(battle.Object, new DateTime(1939, 9, 1), interpreter);
    }

    private void Bind(ServiceContainer container)
    {
        container.BindInstance(_panel.Object);
        container.BindInstance(_cinema.Object);
        container.BindInterfaces<HudCounterMovieClipProducer>(andSelf: true, eager: true);
    }
}
