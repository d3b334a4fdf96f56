using System.Numerics;
using MapRoom.Tests.Kit;
using static MapRoom.Diplomacy.CountriesRelations;
using static MapRoom.Tests.Kit.EuropeNation;

namespace MapRoom.Tests.Battle;

/// <summary>France in 1939, allied with Britain and at war with Germany and Slovakia.</summary>
[Collection("Screens")]
public sealed class EnvoysWindowsTests
{
    private const string Offers = nameof(DiplomacyOfferWidget), News = nameof(NotificationsWidget);
    private const string Resources = nameof(DiplomacyResourcesRequestWidget), Divisions = nameof(DiplomacyDivisionsRequestWidget);
    private const int Belgium = 9, Slovakia = 16, Nobody = -1, Lille = 36, TruceOffer = (int)CountriesRelations.Truce;

    private readonly Store _store = new();

    [Fact]
    public void Offers_and_wars_are_paged_and_each_is_answered_once_across_restarts()
    {
        StoreBattle(game => game.Get<ICountriesRelationsProvider>().ChangeRelations(UnitedKingdom, Italy, Enemy, -1),
            [2, TruceOffer, Germany, 6, TruceOffer, Slovakia, 5, Nobody, Nobody, 1, UnitedKingdom, Italy]);
        int left;
        using (var game = GoOnUntil(Offers))
        {
            var price = PriceOf(game, DiplomacyAction.AcceptTruce);
            left = PointsOf(game).currentDiplomacyPoints - price;
            game.Press(Key.Escape);
            Assert.Equal(["Offer of a truce",
                "Germany offers you a truce for 6 turns. Each side keeps the land it holds. When the truce runs out, the war goes on.",
                "Decline", $"Accept (costs {price} diplomacy points)"], game.TextsOf(Offers));
            Assert.Equal((false, true), Arrows(game));
            game.Click($"{Offers}/nextButton");
            game.Click($"{Offers}/acceptButton");
            Assert.Equal(("An ally goes to war", (true, false)), (game.TextOf($"{Offers}/header"), Arrows(game)));
            Assert.Equal(["ai_offer_armistice", "switch_notifications"], game.SoundDevice.TakeHeard().TakeLast(2));
        }
        using (var game = GoOnUntil(Offers))
        {
            var readiness = game.Get<IPlayer>().readiness;
            game.Click($"{Offers}/refuseButton");
            Assert.Matches(@"^The United Kingdom has declared war on Italy and calls on you\. If you join, .* fall by [\d.]+%",
                game.TextOf($"{Offers}/description"));
            game.Click($"{Offers}/acceptButton");
            game.WaitForUser();
            Assert.Equal([Enemy, CountriesRelations.Truce, Enemy], new[] { Germany, Slovakia, Italy }.Select(id => RelationTo(game, id)));
            Assert.Equal(left, PointsOf(game).currentDiplomacyPoints);
            Assert.True(game.Get<IPlayer>().readiness < readiness);
            Assert.Contains(game.Get<IBattleNotificationsQueue>().GetPendingNotifications(),
                news => news.isRead && news.description.Contains("Italy", StringComparison.Ordinal));
        }
    }

    [Fact]
    public void Hasty_clicks_put_the_news_away_and_accept_neither_the_offer_behind_it_nor_two_at_once()
    {
        StoreBattle(_ => { }, [2, TruceOffer, Germany, 6, TruceOffer, Slovakia, 5, Nobody, Nobody, 0]);
        using var game = GoOnUntil(Offers);
        var accept = ControlPath.BoundsOf(game.ControlAt($"{Offers}/acceptButton"));
        var placeOfBoth = new Vector2(accept.Right - 30, accept.Top + 5);
        game.Get<INotificationsController>().Show([new NotificationUIInfo("", ""), new NotificationUIInfo("", "")], null, null);
        game.Pass(1);

        ClickHastily(game, placeOfBoth, times: 3);
        Assert.Equal((Offers, Enemy, Enemy), (game.TopWindow, RelationTo(game, Germany), RelationTo(game, Slovakia)));

        game.Pass(0.6f);
        ClickHastily(game, placeOfBoth, times: 2);
        Assert.Equal((CountriesRelations.Truce, Enemy), (RelationTo(game, Germany), RelationTo(game, Slovakia)));
    }

    [Theory]
    [InlineData("en", "Not enough diplomacy points. You have 0.")]
    [InlineData("ru", "Недостаточно очков дипломатии. У вас 0.")]
    public void Without_points_the_pointer_on_accept_tells_why_or_for_two_seconds_a_click(string language, string tip)
    {
        StoreBattle(game => PointsOf(game).currentDiplomacyPoints = 0, [1, TruceOffer, Germany, 6, Nobody, Nobody, 0]);
        using var game = GoOnUntil(Offers, language);
        Assert.Equal(tip, game.ControlAt($"{Offers}/acceptButton").Tooltip);

        game.Click($"{Offers}/acceptButton");
        game.Pass(1.5f);
        Assert.Equal((tip, null), (game.TextOf($"{Offers}/diplomacyTip"), game.ControlAt($"{Offers}/acceptButton").Tooltip));
        game.Click($"{Offers}/acceptButton");
        game.Pass(0.6f);

        Assert.False(game.IsShown($"{Offers}/diplomacyTip"));
        Assert.Equal(tip, game.ControlAt($"{Offers}/acceptButton").Tooltip);
        Assert.Equal(Enemy, RelationTo(game, Germany));
    }

    [Fact]
    public void An_offer_of_an_alliance_names_the_wars_that_come_with_it()
    {
        StoreBattle(game => game.Get<ICountriesRelationsProvider>().ChangeRelations(Poland, Italy, Enemy, -1),
            [1, (int)Ally, Poland, Nobody, Nobody, 0]);
        using var game = GoOnUntil(Offers);

        Assert.Equal("Poland offers you an alliance. It is at war with Germany, Slovakia and Italy, and allies share their wars.",
            game.TextOf($"{Offers}/description"));
    }

    /// <summary>The truce only serves to let the ally strike from within a turn-start action.</summary>
    [Fact]
    public void What_a_turns_start_brings_is_asked_in_that_turn_although_the_replay_is_skipped()
    {
        using var game = QuietBattle.Begin(_store, new BattleStart("Europe1939", France));
        var relations = game.Get<ICountriesRelationsProvider>();
        relations.ChangeRelations(France, Germany, CountriesRelations.Truce, turns: 1);
        game.Get<ITruceExpirationAction>().OnTruceExpired += (_, _) => relations.ChangeRelations(UnitedKingdom, Turkey, Enemy, -1);
        game.LetOthersMove();

        game.PlayBackUntil(Offers);
        while (game.IsShown($"{Offers}/nextButton"))
            game.Click($"{Offers}/nextButton");
        game.Click($"{Offers}/refuseButton");

        Assert.Equal([Neutral, Neutral, Enemy], new[] { UnitedKingdom, Turkey, Germany }.Select(id => RelationTo(game, id)));
    }

    [Theory]
    [InlineData(50, "The United Kingdom has received <sprite=\"icons\" name=\"resources\"> 2 and thanks you for your help.", 2)]
    [InlineData(0, "The United Kingdom will have to manage alone.", 0)]
    public void Resources_go_to_the_ally_and_a_user_without_any_pays_nothing(int resources, string result, int given)
    {
        StoreBattle(game => game.Get<IPlayer>().availableResources = resources, [0, UnitedKingdom, Nobody, 0]);
        using var game = GoOnUntil(Resources);
        var britain = game.Get<IBattle>().GetPlayer(UnitedKingdom)!;
        var before = britain.availableResources;
        var points = PointsOf(game).currentDiplomacyPoints;
        var price = PriceOf(game, DiplomacyAction.AcceptResources);
        Assert.Equal($"Help (costs {price} diplomacy point)", game.TextOf($"{Resources}/acceptButton"));

        game.Click($"{Resources}/acceptButton");
        var dialog = resources > 0 ? "DiplomacyAmountChooseWidget" : "MessageDialog";
        game.WaitForWindow(dialog);
        if (resources > 0)
            game.Click($"{dialog}/moreButton");
        game.Click($"{dialog}/close");
        game.WaitForWindow(News);

        Assert.Equal(result, game.TextOf($"{News}/description"));
        Assert.Equal((resources - given, before + given), (game.Get<IPlayer>().availableResources, britain.availableResources));
        Assert.Equal(given > 0 ? points - price : points, PointsOf(game).currentDiplomacyPoints);
    }

    [Fact]
    public void A_refused_request_is_not_asked_again_and_one_of_a_stranger_never()
    {
        StoreBattle(_ => { }, [0, Italy, UnitedKingdom, 0]);
        using (var game = GoOnUntil(Divisions, "ru"))
        {
            game.Click($"{Divisions}/refuseButton");
            game.WaitForWindow(News);
            Assert.Equal("Воевать Великобритании придётся своими силами.", game.TextOf($"{News}/description"));
            Assert.Contains("ai_request_divisions_refused", game.SoundDevice.TakeHeard());
        }

        using var restarted = new TestedGame(_store);
        restarted.WaitForBattle();

        Assert.DoesNotContain(restarted.LogLines, line => line.Contains("RequestWidget", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData(true, "Your divisions are on their way to Belgium.")]
    [InlineData(false, "Belgium will have to fight with its own troops.")]
    public void Divisions_are_chosen_on_the_map_and_paid_only_when_they_go(bool lends, string result)
    {
        StoreBattle(MeetBelgium, [0, Nobody, Belgium, 0]);
        using var game = GoOnUntil(Divisions);
        var left = PointsOf(game).currentDiplomacyPoints - (lends ? PriceOf(game, DiplomacyAction.AcceptDivisions) : 0);

        game.Click($"{Divisions}/acceptButton");
        game.WaitForWindow("ProvinceSelectorWidget");
        game.Pass(2);
        if (lends)
            LendFromLille(game);
        else
            game.Click("ProvinceSelectorWidget/cancel");
        game.WaitForWindow(News);

        Assert.Equal((result, left), (game.TextOf($"{News}/description"), PointsOf(game).currentDiplomacyPoints));
        game.WaitForUser();
    }

    private static void MeetBelgium(TestedGame game)
    {
        game.Station(TroopsUnitType.Infantry, Lille, count: 4);
        game.Get<ICountriesRelationsProvider>().ChangeRelations(France, Belgium, Ally, -1);
    }

    private static void LendFromLille(TestedGame game)
    {
        game.ClickMap(Lille);
        game.WaitForWindow("TroopsSelectorWidget");
        if (!game.IsEnabled("TroopsSelectorWidget/acceptedButton"))
            game.Click("TroopsSelectorWidget/unitsButtons0");
        game.Click("TroopsSelectorWidget/acceptedButton");
        game.WaitForWindow("DiplomacyAmountChooseWidget");
        game.Click("DiplomacyAmountChooseWidget/close");
    }

    private static void ClickHastily(TestedGame game, Vector2 place, int times)
    {
        for (; times > 0; times--)
        {
            game.Input.Change(MouseButton.Left, isDown: true, place);
            game.Input.Change(MouseButton.Left, isDown: false, place);
            game.Pass(0.3f);
        }
    }

    private static (bool Previous, bool Next) Arrows(TestedGame game) =>
        (game.IsShown($"{Offers}/previousButton"), game.IsShown($"{Offers}/nextButton"));

    private static IUserDiplomacyPointsProvider PointsOf(TestedGame game) => game.Get<IUserDiplomacyPointsProvider>();

    private static int PriceOf(TestedGame game, DiplomacyAction action) =>
        game.Get<IUserDiplomacyActionsAplicator>().GetPriceFor(action);

    private static CountriesRelations RelationTo(TestedGame game, int countryId) => game.Get<ICountriesRelationsProvider>()
        .GetCountriesRelations(game.Get<IPlayer>().country.id, countryId, includeDestroyedCountries: false);

    /// <param name="waiting">The numbers of the chunk: the offers, the two requesters, the allies' wars.</param>
    private void StoreBattle(Action<TestedGame> prepare, int[] waiting)
    {
        using var game = QuietBattle.Begin(_store, new BattleStart("Europe1939", France));
        prepare(game);
        game.Get<IReadOnlyList<IBattleProgressChunk>>().Single(chunk => chunk.progressChunkId == "diplomacy_offers")
            .RestoreInternalProgressChunkStateFrom([.. waiting.SelectMany(BitConverter.GetBytes)]);
        game.Get<IBattleProgressFile>().SaveBattleChunks();
        game.Pass(0.1f);
    }

    private TestedGame GoOnUntil(string window, string language = "en")
    {
        var game = new TestedGame(_store);
        game.Get<TextBook>().SetLanguage(language);
        game.WaitForWindow(window, seconds: 60);
        game.Pass(0.3f);
        Assert.Empty(CutTexts.In(game.Get<GuiScreen>().Root));
        return game;
    }
}
