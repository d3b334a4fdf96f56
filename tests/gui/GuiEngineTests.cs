namespace MapRoom.Tests.Gui;

[Collection("Screens")]
public sealed class GuiEngineTests : IDisposable
{
    private const string Alone = "fadeBackgroundWhenOpened=\"false\" showInSingleMode=\"true\"";
    private readonly TestWindows _windows = new();

    public void Dispose() => _windows.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_window_that_shows_alone_hides_the_others_until_it_closes(bool isFirstAlone)
    {
        var first = isFirstAlone ? _windows.Open(Alone) : _windows.Open();
        var second = _windows.Open();

        var alone = _windows.Open(Alone);
        Assert.Equal((false, false, true), (first.IsShown, second.IsShown, alone.IsShown));

        alone.Close();
        Assert.Equal((true, true, false), (first.IsShown, second.IsShown, alone.IsShown));
    }

    [Fact]
    public void Only_the_window_on_top_can_be_closed()
    {
        var lower = _windows.Open();
        var upper = _windows.Open();

        Assert.Throws<GuiException>(lower.Close);
        Assert.Same(upper, _windows.Engine.topMostWidget);

        upper.Close();
        lower.Close();
        lower.Close(); // with nothing open, that hides it once more
        Assert.Null(_windows.Engine.topMostWidget);
    }

    [Fact]
    public void A_click_beside_a_window_closes_it_when_it_wants_that()
    {
        _windows.Open("closeWhenTapBackground=\"true\"");
        var upper = _windows.Open("fadeBackgroundWhenOpened=\"true\"");

        _windows.ClickCorner();
        Assert.Same(upper, _windows.Engine.topMostWidget);

        upper.Close();
        _windows.Pass();
        _windows.ClickCorner();
        Assert.Null(_windows.Engine.topMostWidget);
    }

    [Fact]
    public void The_dimming_goes_with_its_window()
    {
        var window = _windows.Open("fadeBackgroundWhenOpened=\"true\"");
        window.Dispose();
        Assert.Throws<InvalidOperationException>(() => _windows.Click("GuiBackgroundFading"));
    }

    [Fact]
    public void Escape_does_what_the_window_says()
    {
        var ignoring = _windows.Open();
        var custom = _windows.Open("fadeBackgroundWhenOpened=\"false\" whenBackButtonPressed=\"Custom\"");
        var closing = _windows.Open("fadeBackgroundWhenOpened=\"false\" whenBackButtonPressed=\"CloseWidget\"");

        _windows.Engine.AllowBackButtonProcess(false);
        _windows.Press(Key.Escape);
        Assert.Same(closing, _windows.Engine.topMostWidget);

        _windows.Engine.AllowBackButtonProcess(true);
        _windows.Press(Key.Escape);
        _windows.Press(Key.Escape);
        Assert.Equal(-1, custom.Clicks);

        custom.Close();
        _windows.Press(Key.Escape);
        Assert.Same(ignoring, _windows.Engine.topMostWidget);
    }

    [Theory]
    [InlineData("", false, false)]
    [InlineData("TestWindow", true, true)]
    [InlineData("TestWindow/group/second", false, true)]
    [InlineData("TestWindow/missing", false, false)]
    [InlineData("Unknown", false, false)]
    public void All_input_can_be_locked_except_for_one_control(string path, bool isFirstFree, bool isSecondFree)
    {
        _windows.Open();

        var unlock = _windows.Engine.AllowInputOnlyFor(path);
        Assert.Equal((isFirstFree, isSecondFree), (CanClick("first"), CanClick("second")));

        unlock.UnlockGuiInput();
        Assert.True(CanClick("first") && CanClick("second"));
        _windows.Engine.AllowInputOnlyFor("").UnlockGuiInput();
        Assert.True(CanClick("first"));
    }

    [Fact]
    public void A_control_can_be_found_on_the_screen()
    {
        _windows.Open();
        _windows.Pass(1);

        Assert.Equal(101, _windows.Engine.GetGuiElementRectAt("TestWindow/first")!.Value.Width);
        Assert.Null(_windows.Engine.GetGuiElementRectAt("TestWindow"));
        Assert.Null(_windows.Engine.GetGuiElementRectAt(""));
    }

    [Fact]
    public void A_resized_screen_keeps_every_window_and_ends_where_it_began()
    {
        var window = _windows.Open();
        _windows.Click("TestWindow/first");

        _windows.Screen.Resize(1920, 1080);
        Assert.Equal(152, window.ButtonWidth);
        _windows.Screen.Resize(2200, 1300);
        _windows.Screen.Resize(1280, 720);

        Assert.Equal((101, 1), (window.ButtonWidth, window.Clicks));
        Assert.Same(window, _windows.Engine.topMostWidget);
    }

    private bool CanClick(string control) => Record.Exception(() => _windows.Click("TestWindow/" + control)) == null;
}
