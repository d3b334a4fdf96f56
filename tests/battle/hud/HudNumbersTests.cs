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
        var battle = new Stub<IBattle>().With(nameof(IBattle.turnNumber), turn);
        Assert.Equal(expected, new BattleStateInfo(battle.Object, new DateTime(1939, 9, 1), new LocalizationInterpreter(texts)).turnDate);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.01f, 1)]
    [InlineData(1.99f, 1)]
    [InlineData(100, 100)]
    public void Only_a_country_that_surrenders_shows_no_readiness(float readiness, int shown)
    {
        var user = new Stub<IPlayer>().With(nameof(IPlayer.readiness), readiness);
        var battle = new Stub<IBattle>().With(nameof(IBattle.userPlayer), user.Object);
        Assert.Equal(shown, new BattleStateInfo(battle.Object, default, new KeysAsTexts()).userReadiness);
    }

    [Fact]
    public void Numbers_change_in_step_with_the_replay()
    {
        var user = new Stub<IPlayer>();
        var battle = new Stub<IBattle>().With(nameof(IBattle.userPlayer), user.Object).With(nameof(IBattle.currentPlayer), user.Object);
        var producer = new HudCounterMovieClipProducer(battle.Object, _panel.Object, new Stub<IEndGameTracker>().Object,
            new Stub<IActiveSpecialTaskController>().Object, new Stub<IBattleCommandsQueue>().Object, _cinema.Object);
        producer.OnMovieClipCreated += _clips.Add;
        _cinema.With(nameof(ICinema.hasPendingClips), true);
        user.Raise(nameof(IPlayer.OnResourcesAmountChanged));
        user.Raise(nameof(IPlayer.OnReadinessChanged));
        Assert.Empty(_panel.Calls);
        Replay();
        Assert.Equal(["UpdateUserResourcesAmount", "UpdateUserReadiness"], _panel.Calls);
        _cinema.With(nameof(ICinema.hasPendingClips), false);
        user.Raise(nameof(IPlayer.OnResourcesAmountChanged));
        Assert.Equal(3, _panel.Calls.Count);
    }

    [Fact]
    public void The_goals_counter_changes_with_each_province_that_the_replay_shows_as_lost()
    {
        var shown = new List<int>();
        _panel.Do(nameof(IBattleHudInfoPanel.ShowVictoryGoalCounter), (string _, int value) => shown.Add(value));
        using var battle = new SmallBattlePlan { Installers = { new Goals(), new Bindings(Bind) } }
            .Put(8, TroopsUnitType.Tanks, Place.BlueBorder).Begin();
        battle.Get<IEndGameTracker>().SetGoals(
            Goals.Create(battle, TaskType.CaptureProvinces, """{"provincesIds":[1,2,3,4],"shouldBeOwned":true}"""), new EndlessGoal());
        battle.Get<HudCounterMovieClipProducer>().OnMovieClipCreated += _clips.Add;

        battle.Reds.FinishMoves();
        foreach (var (source, target) in new[] { (Place.BlueBorder, Place.RedBorder), (Place.RedBorder, Place.RedCapital) })
        {
            battle.Order(BattleCommandType.Attack, source, target);
            battle.Apply();
            battle.Blues.army.PrepareForNewTurn();
        }

        Assert.Empty(shown);
        Replay();
        Assert.Equal([2, 3], shown);
    }

    private void Bind(ServiceContainer container)
    {
        container.BindInstance(_panel.Object);
        container.BindInstance(_cinema.Object);
        container.BindInstance(new Stub<IActiveSpecialTaskController>().Object);
        container.BindInterfaces<HudCounterMovieClipProducer>(andSelf: true, eager: true);
    }

    private void Replay() =>
        _clips.ForEach(clip => clip.Play(showAnimations: false, MapViewCameraZoomLevel.X1View3D, finishedCallback: null));
}
