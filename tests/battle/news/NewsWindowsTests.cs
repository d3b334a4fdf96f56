using MapRoom.Tests.Kit;
using static MapRoom.Playback.NotificationImportanceType;

namespace MapRoom.Tests.Battle;

[Collection("Screens")]
public sealed class NewsWindowsTests : IDisposable
{
    private const string Popup = "NotificationsWidget", List = "BattleNotificationsWidget";
    private const string Counter = "BattleNotificationsButton/amountFrame", FirstTurn = List + "/notificationsParent/0";
    private const string FirstItem = FirstTurn + "/fullNotificationListParent/0";
    private const string LongText =
        "A sentence that goes on for so long that no single line of the list of news has room enough for all its words.";

    private readonly TestedGame _game = new(battle: new BattleStart("Europe1939", EuropeNation.UnitedKingdom));

    public NewsWindowsTests() => _game.WaitForBattle();

    [Fact]
    public void The_popup_has_a_page_for_each_title_and_leaves_unseen_ones_unread()
    {
        Add("Kiel is lost", BothOptions, "ui/ID_NEWS");
        Add("The truce is over", BothOptions, "ui/ID_NEXT");
        Add("Bremen is lost", BothOptions, "ui/ID_NEWS");
        Add("A new ally", BothOptions, "ui/ID_OK");
        Restart();

        Assert.Equal(["News", "Kiel is lost<br>Bremen is lost", "Next"], _game.TextsOf(Popup));
        _game.Click(Popup + "/nextButton");
        Assert.Equal("The truce is over", _game.TextOf(Popup + "/description"));
        _game.Click(Popup + "/previousButton");
        Assert.StartsWith("Kiel", _game.TextOf(Popup + "/description"), StringComparison.Ordinal);
        _game.Press(Key.Escape);

        _game.WaitForUser();
        Assert.Equal("1", _game.TextOf(Counter));
        Assert.Equal(0, _game.Get<IBattleNotificationsQueue>().newImportantNotificationsCount);
    }

    [Fact]
    public void The_last_page_is_closed_where_next_was()
    {
        Add("First", BothOptions, "ui/ID_NEWS");
        Add("Last", BothOptions, "ui/ID_OK");
        Restart();
        var next = _game.ControlAt(Popup + "/nextButton").Bounds;
        _game.Click(Popup + "/nextButton");

        Assert.Equal(["OK", "Last", "Previous", "Close"], _game.TextsOf(Popup));
        Assert.Equal(next.Right, _game.ControlAt(Popup + "/closeLastButton").Bounds.Right);
        _game.Click(Popup + "/closeLastButton");

        _game.WaitForUser();
        Assert.False(_game.IsShown(Counter));
    }

    [Fact]
    public void The_popup_opens_after_a_skipped_replay_too()
    {
        Add("Grave news", OnlyNews);
        _game.LetOthersMove();
        _game.Click("SkipMoviesClipPanelView");

        _game.WaitUntil(() => ShowsText("Grave news") || _game.PutAwayWindow() && ShowsText("Grave news"), "the popup is open");

        Assert.False(_game.Get<ISkipMoviesClipPanel>().visible);
    }

    [Fact]
    public void Short_news_are_read_by_three_seconds_of_one_showing()
    {
        Add("Short");
        OpenList(seconds: 2);
        _game.Click(List + "/close");
        _game.Pass(4);
        OpenList(seconds: 2);
        Assert.Equal(["Turn 1", "1", "News", "Short"], _game.TextsOf(FirstTurn));
        Assert.False(_game.IsShown(FirstItem + "/expandArrow"));

        _game.Pass(1.5f);

        Assert.Equal(["Turn 1", "News", "Short"], _game.TextsOf(FirstTurn));
        Assert.False(_game.IsShown(Counter));
    }

    [Theory]
    [InlineData("First line<br><br>Second line", "First line<br>Second line")]
    [InlineData(LongText, LongText)]
    public void Long_news_are_read_by_expanding_them(string text, string shown)
    {
        Add(text);
        OpenList(seconds: 4);
        Assert.Equal("1", _game.TextOf(Counter));
        Assert.True(_game.IsShown(FirstItem + "/expandArrow"));

        _game.Click(FirstItem);

        Assert.Equal(shown, _game.TextOf(FirstItem + "/fullDescription"));
        Assert.False(_game.IsShown(Counter));
    }

    [Fact]
    public void The_list_has_the_last_five_turns_and_only_the_current_one_open()
    {
        for (var turn = 1; turn < 7; turn++)
        {
            Add("Old");
            _game.EndTurn();
        }
        Add("New");

        OpenList(seconds: 0.5f);

        var texts = _game.TextsOf(List + "/notificationsParent");
        Assert.Equal(["Turn 3", "Turn 4", "Turn 5", "Turn 6", "Turn 7"], texts.Take(5));
        Assert.Contains("New", texts);
        _game.Click(FirstTurn + "/toggle");
        Assert.Contains("Old", _game.TextsOf(FirstTurn));
    }

    [Theory]
    [InlineData(3, false)]
    [InlineData(10, true)]
    public void A_scroll_button_stands_only_where_more_follows(int newsTotal, bool overflows)
    {
        for (var i = 0; i < newsTotal; i++)
            Add("Short");
        OpenList(seconds: 0.5f);
        Assert.Equal((false, overflows), ScrollButtons());
        if (!overflows)
            return;

        _game.Click(List + "/scrollBottomButton");
        _game.Pass(0.5f);

        Assert.Equal((true, false), ScrollButtons());
    }

    public void Dispose() => _game.Dispose();

    private (bool Top, bool Bottom) ScrollButtons() =>
        (_game.IsShown(List + "/scrollTopButton"), _game.IsShown(List + "/scrollBottomButton"));

    private bool ShowsText(string text) => _game.TopWindow == Popup && _game.TextOf(Popup + "/description") == text;

    private void Add(string text, NotificationImportanceType importance = OnlyNotification, string title = "ui/ID_NEWS") =>
        _game.Get<IBattleNotificationsQueue>().AddNotification(title, text, importance, justRead: false, soundName: "");

    private void OpenList(float seconds)
    {
        _game.Click("BattleNotificationsButton/button");
        _game.WaitForWindow(List);
        _game.Pass(seconds);
    }

    private void Restart()
    {
        _game.Pass(0.1f);
        _game.Get<IGame>().LoadRegime(RegimeIds.Battle);
        _game.WaitForWindow(Popup, seconds: 60);
    }
}
