/*
 * Drives the debug panels by clicks and typed characters and then reads the profile, the battle or
 * the controls. Each test first starts its own game, in the menu or in a battle, and stores it in
 * _game, which the helpers and Dispose rely on. Open runs a panel's loading routine, waits for its
 * button and opens the window with it. Apply, Fill and Type build on one another: Apply fills the
 * input of a row and presses one of its buttons, Fill clicks an input and types into it.
 */
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Gui;

/// <summary>No installer binds the panels, so the tests add them to the running game.</summary>
[Collection("Screens")]
public sealed class DebugPanelsTests : IDisposable
{
    private const int France = 34;
    private const string Battle = nameof(BattleCheatsWidget), Form = nameof(BattleProgressToEmailSendForm);
    /// <summary>
    /// Assigned by the test itself and not by a constructor, because the games differ. No helper
    /// may be called before a game is started.
    /// </summary>
    private TestedGame _game = null!;

    [Fact]
    public void The_menu_s_panel_changes_the_currencies_by_typed_numbers_only()
    {
        OpenInMenu();

        Apply("CheatWidget/goldInput", "25", "add");
        Apply("CheatWidget/influencePointsInput", "1000", "remove");
        // "many" is not a number, so the click changes nothing and the credits stay at 0. The 4000
        // influence points are what is left after 1000 were taken away.
        Apply("CheatWidget/creditsInput", "many", "add");

        var profile = _game.Get<IProfile>();
        Assert.Equal((25, 4000, 0), (profile.goldTotal, profile.influencePointsTotal, profile.creditsTotal));
    }

    [Fact]
    public void A_country_s_level_stays_between_one_and_its_highest()
    {
        OpenInMenu();
        var profile = _game.Get<IProfile>();
        // Some experience is needed beforehand, or the check below that it falls to 0 would prove
        // nothing.
        profile.SetCountryExperience(France, 50);
        _game.Click("CheatWidget/countriesLevelsList/header");
        var countries = _game.TextsOf("CheatWidget/countriesLevelsList/options").ToList();
        // IndexOf finds the first match, so the names must differ for the position to mean one
        // country.
        Assert.Distinct(countries);
        _game.Click($"CheatWidget/countriesLevelsList/options/{countries.IndexOf("France")}");
        Assert.Equal("France", _game.TextOf("CheatWidget/countriesLevelsList"));

        // 99 is more than there are levels, so the level stops at the highest and the 50 points of
        // experience are gone.
        Apply("CheatWidget/countryLevelsInput", "99", "add");
        var highest = _game.Get<ICountriesInfoRepository>().GetMaxLevelFor(France);
        Assert.Equal((highest, 0), (profile.GetCountryLevel(France), profile.GetCountryExperience(France)));

        // The 99 is still in the input. Taking it away would lead far below one, and the level
        // stops at 1.
        _game.Click("CheatWidget/countryLevelsInput/remove");
        Assert.Equal(1, profile.GetCountryLevel(France));
    }

    [Fact]
    public void A_text_input_takes_the_keys_after_a_mouse_click_and_passes_them_on_with_Tab()
    {
        OpenInMenu();
        // The mouse button is pressed and released at the control's centre through the input
        // itself, so finding the control and giving it the keys are tested as well.
        var centre = ControlPath.CentreOf(_game.ControlAt("CheatWidget/goldInput/input"));
        _game.Input.Change(MouseButton.Left, isDown: true, new(centre.X, centre.Y));
        _game.Input.Change(MouseButton.Left, isDown: false, new(centre.X, centre.Y));
        _game.Pass(0.1f);

        // The second backspace takes back the "x", which leaves 123; had the "x" been refused, the
        // 2 would have gone instead. The bar in the expected text is the caret.
        Type("\b12x\b3");
        Assert.Equal("123|", _game.TextOf("CheatWidget/goldInput/input"));

        // Two steps lead from the input to the button that adds. The 9 must not reach the input
        // any more, or the total would be 1239, and Enter then presses the button.
        _game.Press(Key.Tab);
        _game.Press(Key.Tab);
        Type("9");
        _game.Press(Key.Enter);
        Assert.Equal(123, _game.Get<IProfile>().goldTotal);
    }

    [Fact]
    public void The_battle_s_panel_changes_the_user_s_resources_points_and_readiness()
    {
        OpenInBattle();
        var user = _game.Get<IBattle>().userPlayer;
        var points = _game.Get<IUserDiplomacyPointsProvider>();
        // Known starting values make the results exact, whatever the scenario gives the player.
        user.availableResources = 300;
        user.readiness = 50;
        points.currentDiplomacyPoints = 0;

        Apply(Battle + "/resourcesChangeAmount", "x", "add");
        Assert.Equal(300, user.availableResources);
        // The backspace removes the "x" left by the refused entry. Removing 500 from 300 then
        // stops at 0 and does not become -200.
        Apply(Battle + "/resourcesChangeAmount", "\b500", "remove");
        Apply(Battle + "/diplomacyPointsChangeAmount", "2", "add");
        // Removing 10 here lowers the readiness from 50 to 40.
        Apply(Battle + "/fatigueChangePercent", "10", "remove");

        Assert.Equal((0, 2, 40f), (user.availableResources, points.currentDiplomacyPoints, user.readiness));
    }

    [Fact]
    public void The_troops_panel_stops_at_twelve_and_starts_afresh_with_another_branch()
    {
        OpenInBattle();
        _game.Click(Battle + "/addTroopsButton");
        // The first seven clicks go to item 0 and the other five to item 3, which makes twelve in
        // all. The limit is on the sum, so item 1 is locked although it is still at zero.
        for (var unit = 0; unit < 12; unit++)
            _game.Click($"{Battle}/amountItems{(unit < 7 ? 0 : 3)}/addButton");
        Assert.Equal(("Infantry 7", "Tanks 5"), (_game.TextOf(Battle + "/amountItems0"), _game.TextOf(Battle + "/amountItems3")));
        Assert.Equal((false, true), (_game.IsEnabled(Battle + "/amountItems1/addButton"), _game.IsShown(Battle + "/addButton")));

        // With eleven units there is room again, so the items can be added to once more.
        _game.Click(Battle + "/amountItems3/removeButton");
        Assert.True(_game.IsEnabled(Battle + "/amountItems1/addButton"));

        _game.Click(Battle + "/troopsBranchesList/header");
        // Another branch has its own units, and their counts start at zero; the twelve from before
        // are not carried over.
        _game.Click(Battle + "/troopsBranchesList/options/1");
        Assert.Equal("Air Fighters 0 Bombers 0", _game.TextOf(Battle + "/addTroopsPanel"));
    }

    [Fact]
    public void A_column_s_header_switches_all_on_unless_all_are_on()
    {
        OpenInBattle();
        _game.Click(Battle + "/aiCheatsButton");
        var panel = ((GuiWidget)_game.Get<IGuiEngine>().topMostWidget!).Node.GetAll<AiCheatsPanel>().Single();
        // The test adds its own rows and keeps them, so it can read the state of each one
        // directly.
        AiPlayerCheatsItem[] rows = [panel.AddRow("Italy"), panel.AddRow("Spain")];
        // One row on and one off is the mixed case: the header must switch the second on and not
        // the first off. The other column stays untouched.
        _game.Click(Battle + "/rows/0/skipMovesToggle");

        _game.Click(Battle + "/skipMoves");
        Assert.All(rows, row => Assert.Equal((true, false), (row.skipMoveActivated, row.showTroopsDataActivated)));

        _game.Click(Battle + "/skipMoves");
        Assert.All(rows, row => Assert.False(row.skipMoveActivated));
    }

    [Fact]
    public void The_button_for_the_next_command_stays_above_later_windows()
    {
        _game = TestedGame.StartAtMenu();
        var gui = _game.Get<IGuiEngine>();
        var template = _game.Get<ViewTemplates>().Get(AiCommandsManualExecutorButton.Address);
        // The button is registered and shown before the message, so by order of opening alone the
        // message would lie above it.
        var button = gui.RegisterWidget<AiCommandsManualExecutorButton>(template);
        button.Show();

        gui.ShowMessageDialog("Later", localizeMessage: false);
        _game.Pass(0.3f);

        // Asks which control lies on top at the button's centre. That may be a part inside the
        // button, so its parents are searched for the button's root.
        var uppermost = ControlPath.At(_game.Get<GuiScreen>().Root, ControlPath.CentreOf(button.Root));
        Assert.Contains(button.Root, ControlPath.SelfAndParents(uppermost));
    }

    [Fact]
    public void The_mail_form_sends_what_was_typed_shows_the_result_and_is_locked_while_every_save_is_mailed()
    {
        var form = OpenForm();
        var raised = new List<string>();
        // Both events write to one list, so the last check also shows that nothing was raised
        // twice or out of order.
        form.OnSend += (subject, description) => raised.Add($"{subject}: {description}");
        form.OnEmailEachSaveToggleChanged += (isOn, subject) => raised.Add($"{isOn} {subject}");
        Fill(Form + "/subject", "Stuck");
        Fill(Form + "/description", "At Lille");

        _game.Click(Form + "/sendButton");
        Assert.Equal(("WAITING FOR RESULT", false), (_game.TextOf(Form + "/statusLabel"), _game.IsShown(Form + "/sendButton")));
        form.ShowEmailStatus(success: false);
        Assert.Equal("SAVE EMAIL FAILED", _game.TextOf(Form + "/statusLabel"));
        // The result stays for about two seconds, then the label gives way to the button for
        // sending.
        _game.Pass(2.1f);
        Assert.Equal((false, true), (_game.IsShown(Form + "/statusLabel"), _game.IsShown(Form + "/sendButton")));

        _game.Click(Form + "/emailEachSaveToggle");
        // With the toggle on, the form is locked: the typed text is dropped, and the subject stays
        // as it was reported with the toggle.
        Fill(Form + "/subject", " again");
        Assert.Equal(("Stuck", false), (_game.TextOf(Form + "/subject"), _game.IsShown(Form + "/sendButton")));
        Assert.Equal(["Stuck: At Lille", "True Stuck"], raised);
    }

    public void Dispose() => _game.Dispose();

    private void OpenInMenu()
    {
        _game = TestedGame.StartAtMenu();
        var cheats = new Cheats(
            _game.Get<IGuiWidgetLoader>(), _game.Get<IMetaResourcesProvider>(), _game.Get<ICountriesRepository>(), _game.Get<IProfile>(),
            _game.Get<ICountriesInfoRepository>(), _game.Get<IMapsRepository>());
        // LoadData gives a routine that has not run yet; Open starts it in the game.
        Open(cheats.LoadData(_game.Get<IAssetsContainer>(), _game.Get<IMainMenu>()), nameof(CheatButton), nameof(CheatWidget));
    }

    private void OpenInBattle()
    {
        _game = new TestedGame(battle: new BattleStart("Europe1939", France));
        // The battle's services are fetched only after the battle is ready.
        _game.WaitForBattle();
        var cheats = new BattleCheats(
            _game.Get<IGuiWidgetLoader>(), _game.Get<IPlayersRepository>(), _game.Get<IUserDiplomacyPointsProvider>());
        Open(cheats.LoadData(_game.Get<IAssetsContainer>(), _game.Get<IBattleHud>()), nameof(BattleCheatsButton), Battle);
    }

    private void Open(IEnumerator loading, string button, string window)
    {
        // Without this check a button that was already there would satisfy the wait below and hide
        // a routine that does nothing.
        Assert.False(_game.IsShown(button));
        _game.Get<IAsyncProcessor>().StartRoutine(loading);
        _game.WaitUntil(() => _game.IsShown(button), "the button is there");
        _game.Click(button);
        _game.WaitForWindow(window);
        // Gives the window time to settle before a test clicks into it.
        _game.Pass(0.3f);
    }

    private BattleProgressToEmailSendForm OpenForm()
    {
        _game = TestedGame.StartAtMenu();
        var menu = (GuiWidget)_game.Get<IGuiEngine>().topMostWidget!;
        var template = _game.Get<ViewTemplates>().Get(BattleProgressToEmailSendForm.Address);
        // The top widget creates the form, with the root of the screen passed along, so the
        // control paths begin with the form's own name.
        var form = menu.Create<BattleProgressToEmailSendForm>(template, _game.Get<GuiScreen>().Root);
        form.OpenForm();
        return form;
    }

    private void Apply(string row, string text, string button)
    {
        Fill(row + "/input", text);
        _game.Click($"{row}/{button}");
    }

    /// <summary>
    /// The click gives the input the keys. Text already there is not cleared, so a caller that
    /// wants to replace it types backspaces first.
    /// </summary>
    private void Fill(string input, string text)
    {
        _game.Click(input);
        Type(text);
    }

    private void Type(string text)
    {
        foreach (var character in text)
            _game.Input.Type(character);
        // Lets the game take in the characters before the caller clicks or reads anything.
        _game.Pass(0.05f);
    }
}
