/*
 * Drives the full game through its screens to check country pages, ability texts, the level-up
 * window and the statistics table. Tests start either at the menu or, through Begin, inside a
 * battle; they click controls by path, wait for the window that should follow and compare the
 * texts shown. Go and ShowPage bundle opening with waiting, while Rows, Cells, Order and Figures
 * read the table as it stands at that moment. Being in one xUnit collection, these tests do not
 * run in parallel with each other.
 */
using MapRoom.Tests.Kit;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Tests.Battle;

/// <summary>The statistics and the country pages, in the full game.</summary>
[Collection("Screens")]
public sealed class CountryPagesTests
{
    /// <summary>
    /// Window names double as the first part of control paths. Page is the country page inside a
    /// battle, MenuPage the one in the menus.
    /// </summary>
    private const string Table = nameof(BattleStatisticsWidget), Page = nameof(FullCountryInfoView), MenuPage = nameof(CountryInfoWidget);
    /// <summary>
    /// Has to be the id of the country that the game displays as "Finland", since the level-up test
    /// compares that text.
    /// </summary>
    private const int Finland = 6;

    [Theory]
    [InlineData("Europe1939", Germany)]
    [InlineData("Europe1941", Germany)]
    [InlineData("Europe1944", Germany)]
    [InlineData("Tutorial", France)]
    public void Every_ability_that_can_be_chosen_is_created(string scenario, int userCountryId)
    {
        using var battle = new EuropeBattle(userCountryId, seed: 1, scenario);
        var info = battle.Get<ICountriesInfoRepository>();
        // The index starts at 1, so the ability at index 0 is not created here, and the loop ends
        // at the first index that yields null. The test has no assertion of its own: an effect
        // name missing from ByName, or parameters that cannot be used, fail it by an exception.
        foreach (var player in battle.Get<IPlayersRepository>().All())
            for (var index = 1; info.GetUniquePassiveAbilityAt(player.country.id, index) is { } ability; index++)
                for (var i = 0; i < ability.effectsCount; i++)
                    battle.Get<ServiceContainer>().Create(PassiveAbilityEffects.ByName[ability.GetEffectAt(i).type],
                        new OwnedAbility(player, new AbilityValues(ability.GetEffectAt(i).parameters)));

        // Lets the effects just created live through the end of a turn, where an exception would
        // fail the test too.
        battle.EndTurn();
    }

    /// <summary>
    /// The patterns ask for at least two sentences, each starting with a capital and ending with a
    /// full stop. Excluding square brackets catches placeholders that were never filled, such as
    /// [amount1]; the Russian pattern also excludes Latin letters and so catches untranslated
    /// words.
    /// </summary>
    [Theory]
    [InlineData("en", @"^[A-Z][^\[\]_/]+\. [A-Z][^\[\]_/]+\.$")]
    [InlineData("ru", @"^[А-Я][^\[\]A-Za-z]+\. [А-Я][^\[\]A-Za-z]+\.$")]
    public void Every_ability_reads_as_sentences_and_has_room_on_the_page(string language, string sentences)
    {
        using var game = new TestedGame(battle: new BattleStart("Europe1941", Germany));
        game.Get<TextBook>().SetLanguage(language);
        game.WaitForBattle();
        var info = game.Get<ICountriesInfoRepository>();
        foreach (var country in Enumerable.Range(0, game.Get<ICountriesRepository>().countriesTotal))
        {
            var unique = Enumerable.Range(0, info.GetUniqiePassiveAbilitiesAmount(country))
                .Select(i => info.GetUniquePassiveAbilityAt(country, i)!);
            // Countries without common passive abilities give null here, which counts as an empty
            // list.
            Assert.All(unique.Concat(info.GetPassiveAbilitiesFor(country) ?? []),
                ability => Assert.Matches(sentences, game.Get<TextBook>().Grammar.Apply(ability.description)));
        }
        // Texts are checked for all countries of the repository, but pages are opened for the
        // players of this battle. A page has room if no text is cut and no scroll button appears.
        foreach (var player in game.Get<IPlayersRepository>().All())
        {
            ShowPage(game, player.country.id);
            Assert.Empty(CutTexts.In(game.ControlAt(Page)));
            Assert.False(game.IsShown($"{Page}/scrollBottomButton"));
        }
    }

    [Fact]
    public void Descriptions_take_their_values_from_the_effect_that_they_name()
    {
        using var game = TestedGame.StartAtMenu();

        // The digit at the end of a placeholder is the index of the effect in the list. [amount0]
        // takes -10 from the first effect and shows it without its sign, [science_tree2] and
        // [provinces2] read the third, and [amount1] stays as written because the second effect
        // has no parameters.
        var text = game.Get<IPassiveAbilitiesLocalizator>().Localize("[amount0] [unit_type0]; [science_tree2] [provinces2] [amount1]",
        [
            new AbilityEffectParameters("", """{"amount":-10,"unit_type":["Tanks","Infantry"]}"""), new AbilityEffectParameters("", ""),
            new AbilityEffectParameters("", """{"science_tree":"Fleet","provinces":[35,36]}"""),
        ]);

        Assert.Equal("10 Tanks, Infantry; Navy Paris, Lille [amount1]", text);
    }

    [Fact]
    public void The_ability_chosen_in_the_menus_is_the_battles_and_stays_so_while_it_is_stored()
    {
        using var first = TestedGame.StartAtMenu();
        Go(first, "MainMenuWidget/play", "ScenarioWidget");
        Go(first, "ScenarioWidget/scenarioPanels0", "ScenarioWidget");
        Go(first, "ScenarioWidget/startButton", "SelectMissionWidget");
        Go(first, "SelectMissionWidget/countriesButtonsParent/0", MenuPage);
        // Each click moves on to the next ability, and the fourth is back at the first, so
        // "Overseas troops" is the choice with which the battle starts. ToArray makes the clicks
        // happen here, once, before the page is closed.
        var round = Enumerable.Range(0, 4).Select(_ =>
        {
            first.Click($"{MenuPage}/uniqueAbility");
            return first.TextOf($"{MenuPage}/uniqueAbilityDescription").Split('.')[0];
        }).ToArray();
        Assert.Equal(["Overseas troops", "Underground", "Fortified line", "Overseas troops"], round);
        Go(first, $"{MenuPage}/close", "SelectMissionWidget");
        Go(first, "SelectMissionWidget/playButton", "StartBonusesWidget");
        first.Click("StartBonusesWidget/start");
        first.WaitForBattle();
        first.Get<IGame>().LoadRegime(RegimeIds.Meta);
        first.WaitForWindow("MainMenuWidget");
        // The choice in the profile is set again while the battle lies stored. The asserts at the
        // end expect the battle to have kept the ability it was started with.
        first.Get<IProfile>().SetChosenUniquePassiveAbilityFor(France, 2);
        Go(first, "MainMenuWidget/play", "QuestionDialog");
        first.Click("QuestionDialog/yes");
        first.WaitForBattle();
        // Disposed by hand, ahead of the using, so that the second game opens the store only after
        // the first has closed.
        first.Dispose();

        using var game = new TestedGame(first.Store);
        game.WaitForBattle();
        Go(game, "BattleHudInfoPanelItem/playerFlag", Page);
        game.Click($"{Page}/uniqueAbility");

        Assert.StartsWith("Overseas troops", game.TextOf($"{Page}/uniqueAbilityDescription"), StringComparison.Ordinal);
        // The page proves just the text; this proves the effect, as a cooldown of 6 comes back as
        // 4.
        Assert.Equal(4, game.Get<IEconomyBonusesRepository>().GetProviderForCountry(France)!.GetHireReinforcementsCooldown("",
            TroopsUnitType.Infantry, 6));
    }

    [Fact]
    public void A_page_shows_the_way_to_the_next_level_and_what_is_still_locked()
    {
        using var game = TestedGame.StartAtMenu();
        ((CountryInfoController)game.Get<ICountryInfoController>()).Show(Germany);
        game.WaitForWindow(MenuPage);
        game.Click($"{MenuPage}/levelButton");
        Assert.Equal("Level I All abilities are unlocked", game.TextOf($"{MenuPage}/countryLevelItem"));

        // Germany has everything unlocked, so a level in progress has to be filled in by hand. The
        // cast relies on the menu page being the topmost window, which the wait above ensures.
        var page = (CountryInfoWidget)game.Get<IGuiEngine>().topMostWidget!;
        page.FillWithMainInfo(new CountryDetailedInfo("", countryFlag: null, level: 2, currentExperience: 150, maxExperience: 400, [], "",
            [.. Enumerable.Range(0, 6).Select(index => new Line("text", isLocked: index > 0))]));
        game.Pass(0.1f);

        Assert.Equal("Level II Experience 150/400 III", game.TextOf($"{MenuPage}/countryLevelItem"));
        Assert.Equal([false, true],
            Enumerable.Range(0, 2).Select(row => game.IsShown($"{MenuPage}/passiveAbilitiesParent/{row}/lockedObject")));
        Assert.Equal((false, true), (game.IsShown($"{MenuPage}/uniqueAbility"), game.IsShown($"{MenuPage}/scrollBottomButton")));
    }

    [Fact]
    public void A_level_up_names_what_it_unlocks_and_reports_its_closing_once()
    {
        using var game = TestedGame.StartAtMenu();
        using var confirmation = game.Get<ServiceContainer>().Create<CountryLevelUpConfirmation>();
        var closings = 0;
        // Level 1 unlocks something, so its name follows the numeral. Level 2 unlocks nothing, and
        // the closing "$" makes sure that only the button's text comes after it.
        foreach (var (level, text) in new[] { (1, "^New level Finland I Ski troops"), (2, "^New level Finland II Close$") })
        {
            confirmation.ApplyResults(Finland, level, () => closings++);
            game.WaitForWindow(nameof(CountryLevelUpConfirmationWidget));
            Assert.Matches(text, game.TextOf(nameof(CountryLevelUpConfirmationWidget)));
            game.Click($"{nameof(CountryLevelUpConfirmationWidget)}/close");
            // The levels run 1, 2 and so equal the number of closings expected. If the first
            // callback were still called at the second closing, the count would be 3.
            Assert.Equal(level, closings);
        }
    }

    [Fact]
    public void The_statistics_sort_by_every_column_both_ways_and_agree_with_the_hud()
    {
        using var game = Begin("Europe1941", Finland);
        // A fraction, so that the comparison below fails if the table and the HUD turn it into a
        // whole number in different ways.
        game.Get<IPlayer>().readiness = 57.9f;
        game.Click("HudButtonsToggleGroup/openButton");
        Go(game, "HudButtonsToggleGroup/statisticsButton", Table);
        // The path holds the user's current row number, so it is valid only until the table is
        // sorted again.
        var user = $"{Table}/itemsContainer/{Array.IndexOf(Order(game), "Finland")}";
        Assert.True(ControlPath.IsReachable(game.Get<GuiScreen>().Root, (Plate)game.ControlAt($"{user}/flagButton")));
        Assert.Equal(game.TextOf("BattleHudInfoPanelItem/readiness/readiness"), game.TextOf($"{user}/countryReadiness"));
        Assert.Equal(game.Get<IPlayersTurnIncomeCounter>().GetTurnIncomeFor(game.Get<IPlayer>()).ToText(),
            game.TextOf($"{user}/incomeLabel"));

        // Pairs a header's index with the label of its column. The first click must sort downwards
        // and the second upwards, which is checked by comparing the figures with a sorted copy of
        // themselves.
        foreach (var (column, label) in new[] { (2, "incomeLabel"), (3, "scienceLabel"), (4, "militaryPowerLabel"), (0, "ratingLabel"),
            (1, "countryReadiness") })
        {
            game.Click($"{Table}/headers{column}");
            Assert.Equal(Figures(game, label).OrderDescending(), Figures(game, label));
            game.Click($"{Table}/headers{column}");
            Assert.Equal(Figures(game, label).Order(), Figures(game, label));
        }
        game.Click($"{Table}/headers5");
        Assert.Equal("Finland", Order(game)[0]);
        game.Click($"{Table}/headers6");
        Assert.Equal((true, false), (game.IsShown($"{Table}/itemsContainer/0/countryAlly"),
            game.IsShown($"{Table}/itemsContainer/15/countryAlly")));
        // Several rows may show "-" as their rank. The user must be the first of them after one
        // click and the last after the second, hence IndexOf and then LastIndexOf.
        game.Click($"{Table}/headers7");
        Assert.Equal("Finland", Order(game)[Cells(game, "countryRankLabel").ToList().IndexOf("-")]);
        game.Click($"{Table}/headers7");
        Assert.Equal("Finland", Order(game)[Cells(game, "countryRankLabel").ToList().LastIndexOf("-")]);
    }

    [Fact]
    public void A_page_groups_allies_enemies_and_truces_and_names_their_flags()
    {
        using var game = Begin("Europe1941", Germany);
        // Done before the page opens, so that the group of truces has a flag to show. On the page,
        // group 0 holds allies, 1 enemies and 2 truces.
        game.Get<ICountriesRelationsProvider>().ChangeRelations(Germany, SovietUnion, CountriesRelations.Truce, turns: 3);
        Go(game, "BattleHudInfoPanelItem/playerFlag", Page);
        Assert.Equal(["United Kingdom", "France"], Flags(game, "relationItems1", places: 5));
        Assert.Equal(["Soviet Union"], Flags(game, "relationItems2", places: 5));
        // Only 4 of the 6 allies appear in the short row; the button clicked next opens the full
        // list with the rest.
        Assert.Equal(4, Flags(game, "relationItems0", places: 5).Length);

        game.Click($"{Page}/relationItems0/moreButton");
        Assert.Equal(6, Flags(game, "fullRelationItem", places: 28).Length);
        game.Click($"{Page}/fullRelationItem/countriesFlags4");
        Assert.Equal("Finland", game.TextOf($"{Page}/hint"));
        // Long enough for the hint to disappear by itself.
        game.Pass(2.1f);
        Assert.False(game.IsShown($"{Page}/hint"));

        game.Press(Key.Escape);
        game.Click("HudButtonsToggleGroup/openButton");
        Go(game, "HudButtonsToggleGroup/diplomacyButton", nameof(DiplomacyWidget));
        Go(game, "DiplomacyWidget/countries/0", Page);
        Assert.Equal(game.TextOf("DiplomacyWidget/selectedName"), game.TextOf($"{Page}/countryName"));
        // The full list was open when the page was closed; opening the page for another country
        // must not bring it back.
        Assert.False(game.IsShown($"{Page}/fullRelationItem"));
    }

    private static TestedGame Begin(string scenario, int countryId)
    {
        var game = new TestedGame(battle: new BattleStart(scenario, countryId));
        game.WaitForBattle();
        return game;
    }

    /// <summary>
    /// Waits for the window that the click should bring, then lets a little more game time pass so
    /// that it can settle before the next click. The window may be the one already open, as when a
    /// scenario is picked.
    /// </summary>
    private static void Go(TestedGame game, string click, string window)
    {
        game.Click(click);
        game.WaitForWindow(window);
        game.Pass(0.3f);
    }

    /// <summary>
    /// Opens the page through its controller instead of by clicks, which works for any player's
    /// country.
    /// </summary>
    private static void ShowPage(TestedGame game, int countryId)
    {
        game.Get<IFullCountryInfoController>().Show(countryId);
        game.WaitForWindow(Page);
        game.Pass(0.2f);
    }

    /// <summary>
    /// Returns the names in the order of the places, leaving out those not shown. Finding a name
    /// clicks the flag, so a call leaves the hint of the last flag behind.
    /// </summary>
    private static string[] Flags(TestedGame game, string group, int places) =>
        [.. Enumerable.Range(0, places)
            .Select(place => $"{Page}/{group}/countriesFlags{place}").Where(game.IsShown).Select(path => NameOfFlag(game, path))];

    private static string NameOfFlag(TestedGame game, string path)
    {
        game.Click(path);
        return game.TextOf($"{Page}/hint");
    }

    private static IEnumerable<string> Rows(TestedGame game) =>
        Enumerable.Range(0, game.Get<IPlayersRepository>().playersTotal).Select(row => $"{Table}/itemsContainer/{row}");

    private static string[] Order(TestedGame game) => [.. Cells(game, "countryName")];

    /// <summary>
    /// Lazy: the screen is read anew on each enumeration. Callers that need a fixed picture, such
    /// as Order and Figures, copy the result.
    /// </summary>
    private static IEnumerable<string> Cells(TestedGame game, string label) => Rows(game).Select(row => game.TextOf($"{row}/{label}"));

    /// <summary>
    /// Takes off a trailing percent sign, so "57%" becomes 57. A text that is not a whole number
    /// makes the parsing throw and the test fail.
    /// </summary>
    private static int[] Figures(TestedGame game, string label) =>
        [.. Cells(game, label).Select(text => int.Parse(text.TrimEnd('%'), CultureInfo.InvariantCulture))];

    /// <summary>
    /// The record's parameters become the properties that the interface asks for, so a test can
    /// make up ability lines without a repository.
    /// </summary>
    private sealed record Line(string description, bool isLocked) : ICountryPassiveAbilityInfo;
}
