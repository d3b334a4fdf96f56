using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

[Collection("Screens")]
public sealed class TutorialTests : IDisposable
{
    private const int Reims = 46, Nancy = 54, Saarbrucken = 58, Strasbourg = 60, Stuttgart = 72;
    private const string Help = "BattleTutorialCanvas/helpButton", Frame = "TutorialHighlightCanvas/rectangleHighlight";
    private const string CarryOut = "BattleHudWidget/BattleTurnItem/applyMovesButton", LevelUp = nameof(UserLevelUpConfirmationWidget);

    private readonly Store _store = new();
    private TestedGame _game = null!;

    [Theory]
    [InlineData("en", 1)]
    [InlineData("ru", 2)]
    public void A_newcomer_is_led_to_victory_and_to_the_second_level(string language, int seed)
    {
        Start(seed);
        _game.Get<TextBook>().SetLanguage(language);

        while (_game.WaitForLesson() is { } step)
        {
            AssertThatLessonIsReadable(step);
            Follow(step);
        }

        LeaveAsVictor();
        _game.Click(LevelUp + "/take");
        Restart();
        _game.WaitForWindow(nameof(MainMenuWidget));
        _game.Pass(1);
        Assert.Equal(nameof(MainMenuWidget), _game.TopWindow);
        Assert.Equal("2", _game.TextOf("UserLevelMainMenuItem/userLevelLabel"));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Random_input_cannot_derail_it(int seed)
    {
        Start(seed);
        var monkey = new RandomInput(new ScriptedRandom(seed));

        while (_game.TutorialStep() is { } step)
        {
            for (var i = 0; i < 25 && _game.TutorialStep() == step; i++)
                monkey.Act(_game);
            _game.Pass(2);
            if (_game.TutorialStep() == step)
                FindBackTo(step);
        }

        LeaveAsVictor();
    }

    [Fact]
    public void It_starts_again_from_the_beginning_after_the_program_was_closed()
    {
        Start();
        GoTo("tutorial/ID_RESERVE");

        Restart();
        WaitForFirstLesson();

        Assert.StartsWith("September 1939", _game.TextOf(TutorialDriver.Popup), StringComparison.Ordinal);
        Assert.False(_game.Get<IBattle>().IsUserProvince(Saarbrucken));
    }

    /// <summary>Its battle is never stored, but the victory is.</summary>
    [Theory]
    [InlineData("the last attack is replayed")]
    [InlineData("its window is open")]
    [InlineData("the summary is open")]
    public void Once_won_it_stays_won_and_pays_once_when_the_program_is_closed_while(string moment)
    {
        Start();
        var influence = _game.Get<IProfile>().influencePointsTotal;
        WinTheTutorial();
        if (moment != "the last attack is replayed")
            _game.WaitForWindow(nameof(VictoryWidget));
        if (moment == "the summary is open")
            _game.Click("VictoryWidget/leaveButton");

        Restart();

        _game.WaitForWindow(LevelUp);
        Assert.Equal(influence + 400, _game.Get<IProfile>().influencePointsTotal);
    }

    [Fact]
    public void Its_war_ends_with_the_victory_and_says_why()
    {
        Start();
        WinTheTutorial();
        _game.Press(Key.Escape);
        _game.Click("PauseWidget/leaveBattle");
        _game.Click("QuestionDialog/yes");
        _game.WaitForWindow(nameof(VictoryWidget));

        _game.Press(Key.Escape);

        Assert.Equal((nameof(VictoryWidget), false), (_game.TopWindow, _game.IsEnabled("VictoryWidget/continueButton")));
        Assert.StartsWith("The tutorial ends here", _game.TextOf("VictoryWidget/closedReason"), StringComparison.Ordinal);
        LeaveAsVictor();
    }

    [Fact]
    public void Only_the_provinces_of_the_step_answer_and_the_help_button_brings_the_text_back()
    {
        Start();
        GoTo("tutorial/ID_RESERVE");
        var arrows = (ArrowsRenderer)_game.Get<IArrowsRenderer>();
        Assert.Single(arrows.activeArrows);

        _game.ClickMap(Saarbrucken);
        _game.Press(Key.Escape);

        Assert.Equal((-1, nameof(BattleHudWidget)), (_game.Get<ISelectedProvince>().id, _game.TopWindow));
        Assert.Empty(arrows.activeArrows);
        Assert.False(_game.IsShown(TutorialDriver.Popup));
        _game.Click(Help);
        _game.WaitForLesson();
        _game.ClickMap(Nancy);
        Assert.Equal(Nancy, _game.Get<ISelectedProvince>().id);
    }

    [Fact]
    public void A_dialog_waits_until_the_tutorial_is_over_and_Escape_closes_it()
    {
        Start();

        _game.Get<IGuiEngine>().ShowMessageDialog("The disk is full", localizeMessage: false);
        WinTheTutorial();

        _game.WaitForWindow(nameof(MessageDialog));
        Assert.Equal("The disk is full", _game.TextOf("MessageDialog/label"));
        _game.Press(Key.Escape);
        Assert.NotEqual(nameof(MessageDialog), _game.TopWindow);
        LeaveAsVictor();
    }

    [Fact]
    public void The_map_shows_what_the_texts_speak_of()
    {
        Start();
        GoTo("tutorial/ID_CHANGE_UNITS");
        Assert.Equal(8, _game.Get<IBattleCommandsQueue>().GetCommandFrom(Strasbourg)!.participants.Count);

        GoTo("tutorial/ID_AIRCRAFT");
        Assert.Equal([TroopsBranch.Land, TroopsBranch.Air], _game.Get<IUserTroopsMover>().GetAvailableTroopsBranches(Reims));

        GoTo("tutorial/ID_GUNS_STAY");
        Assert.All(_game.Get<IBattle>().userPlayer.army.GetTroopsAt(Strasbourg)!.GetIdleUnits(TroopsBranch.Land),
            unit => Assert.True(unit.IsArtillery()));
        Assert.Equal([Strasbourg], FindPointedProvinces());

        GoTo("tutorial/ID_SUPPORT");
        var support = _game.Get<IReadOnlyList<IBattleCommandFactory>>().OfType<SupportCommandFactory>().Single();
        Assert.True(support.CanCreateCommand(Saarbrucken, Stuttgart, TroopsBranch.Land, unitsWaitingMoveToDestinationTotal: 5));
    }

    [Fact]
    public void The_tutorial_waits_for_a_dialog_that_was_there_first()
    {
        Restart();
        _game.WaitUntil(() => _game.Get<IReadOnlyList<IBattle>>().Count > 0 && !_game.Get<LoadingController>().isLoading, "it loads");

        _game.Get<IGuiEngine>().ShowMessageDialog("The disk is full", localizeMessage: false);
        _game.Pass(5);
        _game.Click("MessageDialog/close");

        WaitForFirstLesson();
    }

    [Fact]
    public void The_frame_lies_around_its_control_and_is_left_out_while_that_is_hidden()
    {
        Start();
        GoTo("tutorial/ID_CARRY_OUT");
        var around = ControlPath.BoundsOf(_game.ControlAt(CarryOut));
        around.Inflate(8, 8);
        Assert.Equal(around, ControlPath.BoundsOf(_game.ControlAt(Frame)));

        _game.ControlAt(CarryOut).Visible = false;
        _game.Pass(0.1f);

        Assert.False(_game.IsShown(Frame) || _game.IsShown("TutorialHighlightCanvas/pointer"));
    }

    [Fact]
    public void A_step_that_ends_before_its_delay_is_never_shown()
    {
        Start();
        var activator = _game.Get<ITutorialStepActivator>();
        var step = GoTo("tutorial/ID_GOALS");
        activator.Restore();

        activator.Activate(step);
        activator.Restore();
        _game.Pass(2);

        Assert.False(_game.IsShown(TutorialDriver.Popup) || _game.IsShown(Frame));
    }

    public void Dispose() => _game.Dispose();

    private void Start(int seed = 1)
    {
        Restart(seed);
        WaitForFirstLesson();
    }

    private void Restart(int seed = 1)
    {
        _game?.Dispose();
        _store.Set(SplashScreen.GDPR_ACCEPTED_KEY, true);
        _game = new TestedGame(_store, seed, isNewcomer: true);
    }

    private void WaitForFirstLesson() => _game.WaitUntil(() => _game.IsShown(TutorialDriver.Popup), "the tutorial begins", seconds: 60);

    private ITutorialStep GoTo(string term)
    {
        while (_game.WaitForLesson()!.descriptionLocalizationId != term)
            Follow(_game.TutorialStep()!);
        return _game.TutorialStep()!;
    }

    private void WinTheTutorial()
    {
        while (_game.WaitForLesson() is { } step)
            Follow(step);
    }

    private int[] FindPointedProvinces() =>
        [.. _game.Get<BattleWorldView>().troopsItems.Where(item => item.showsPointer).Select(item => item.provinceId)];

    private void Follow(ITutorialStep step)
    {
        step.FollowLesson(_game.Click, _game.ClickMap);
        _game.WaitUntil(() => _game.TutorialStep() != step, $"{step.descriptionLocalizationId} ends");
    }

    /// <summary>A lost player presses the help button, which also brings the camera back, and begins with nothing selected.</summary>
    private void FindBackTo(ITutorialStep step)
    {
        if (step.completeStepCondition == TutorialStepCompletedCondition.AnimationsCompleted)
            return;
        if (step.inputHandlerTarget == TutorialInputTarget.Province)
        {
            _game.Get<ISelectedProvince>().Clear();
            _game.WaitUntil(() => _game.IsShown(Help) || _game.IsShown(TutorialDriver.Popup), "the text or its button is there");
            if (!_game.IsShown(Help))
                _game.ClickMap(Strasbourg);
            _game.Click(Help);
            _game.Get<ISelectedProvince>().Clear();
        }
        Follow(_game.WaitForLesson()!);
    }

    private void AssertThatLessonIsReadable(ITutorialStep step)
    {
        _game.Pass(0.1f);
        Assert.Empty(CutTexts.In(_game.Get<GuiScreen>().Root));
        if (!step.highlightedEntities.Any(entity => entity.target == TutorialHighlightTarget.GuiElement))
            return;
        Assert.True(_game.IsShown(Frame), $"{step.descriptionLocalizationId} points at nothing");
        var popup = ControlPath.BoundsOf(_game.ControlAt(TutorialDriver.Popup));
        var frame = ControlPath.BoundsOf(_game.ControlAt(Frame));
        Assert.False(popup.IntersectsWith(frame), $"{step.descriptionLocalizationId} covers what it speaks of");
    }

    private void LeaveAsVictor()
    {
        _game.WaitForWindow(nameof(VictoryWidget));
        Assert.Equal("primary", _game.ControlAt("VictoryWidget/leaveButton").StyleName);
        _game.Click("VictoryWidget/leaveButton");
        _game.WaitForWindow(nameof(EndGameWidget));
        _game.Click("EndGameWidget/close");
        _game.WaitForWindow(LevelUp);
        _game.Pass(0.5f);
        Assert.Empty(CutTexts.In(_game.Get<GuiScreen>().Root));
    }
}
