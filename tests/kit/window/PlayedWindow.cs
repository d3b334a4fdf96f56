using System.Drawing;
using System.Numerics;
using Xunit.Sdk;

namespace MapRoom.Tests.Kit;

/// <summary>
/// The program in its window, played with the mouse of the display. The same game without a window, the guide, goes along
/// and tells where controls and provinces lie. Before each click the guide runs until it waits for the player, and the window's
/// log has to come as far as the guide's; so nothing depends on the speed of the machine.
/// </summary>
public sealed class PlayedWindow : IDisposable
{
    private const int Seed = 2, IdleClicks = 2;
    private const float SecondsToRest = 3;
    private static readonly TimeSpan FadingTime = TimeSpan.FromMilliseconds(700), SavingTime = TimeSpan.FromSeconds(20);

    private readonly Display _display = new();
    private readonly GameProcess _process;
    private readonly string _storePath;

    /// <param name="isNewcomer">Starts from an empty folder; otherwise the tutorial is behind the player.</param>
    public PlayedWindow(bool isNewcomer)
    {
        var dataPath = Folders.NewTemporary();
        _storePath = Path.Combine(dataPath, "progress.store");
        if (!isNewcomer)
            SkipTutorial();
        Guide = new TestedGame(seed: Seed, isNewcomer: isNewcomer);
        _process = new GameProcess(dataPath, "--seed", $"{Seed}", "--language", "en");
    }

    /// <summary>To read from and to wait on. Its input comes from this class alone.</summary>
    public TestedGame Guide { get; }

    public Snapshot Look() => _display.Look(Guide.Screen.Width, Guide.Screen.Height);

    public void WaitToSee(Func<Snapshot, bool> isThere, string what) => _process.WaitUntil(() => isThere(Look()), what);

    public void Click(string control)
    {
        CatchUp();
        ClickAt(CentreOf(control));
    }

    /// <summary>Only a replay that the guide still watches seconds later: the window's could end before the click otherwise.</summary>
    public void SkipLongReplay()
    {
        CatchUp();
        if (Guide.Get<ISkipMoviesClipPanel>().visible && PlayedTurns.AnswerTo(Guide.TopWindow) == null)
            ClickAt(CentreOf("SkipMoviesClipPanelView/skipAnimationPanel"));
    }

    public void Open(string control, string window)
    {
        Click(control);
        Guide.WaitForWindow(window);
    }

    public void ClickProvince(int provinceId)
    {
        CatchUp();
        ClickAt(PlaceOf(provinceId));
    }

    /// <summary>Holds the mouse on the troops until they are lifted, which opens their panel, and drops them.</summary>
    public void DragTroops(int sourceId, int destinationId)
    {
        CatchUp();
        ChangeButton(isDown: true, PlaceOf(sourceId));
        CatchUp();
        ChangeButton(isDown: false, PlaceOf(destinationId));
        Guide.Pass(1);
    }

    public Rectangle BoundsOf(string control) => ControlPath.BoundsOf(Guide.ControlAt(control));

    public Point PlaceOf(int provinceId)
    {
        var place = Guide.Get<Camera>().ToScreen(Guide.Get<IBattle>().GetProvinceBy(provinceId).center);
        return new Point((int)place.X, (int)place.Y);
    }

    public void CatchUp()
    {
        Guide.Pass(SecondsToRest);
        var goal = Milestones.Read(Guide.LogLines);
        _process.WaitUntil(() => Milestones.Read(_process.ReadLog()).HaveReached(goal), $"{goal.Passed[^1]}, {goal.TopWindow}");
        LetWindowsFade();
    }

    /// <summary>Asserts on what the window has written to its disk, again and again while its saving thread may lag behind.</summary>
    public void AssertStore(Action<Store> assert)
    {
        CatchUp();
        for (var start = DateTime.UtcNow; ; Thread.Sleep(FadingTime))
        {
            try
            {
                assert(CopyStore());
                return;
            }
            catch (Exception error) when (error is XunitException or FileNotFoundException && DateTime.UtcNow - start < SavingTime)
            {
                // Not written yet, or between the two renames of a save.
            }
        }
    }

    /// <summary>The lines of the window's log about errors.</summary>
    public string[] ReadErrors() => Array.FindAll(_process.ReadLog(), static line => line.Contains("ERROR", StringComparison.Ordinal));

    public void Dispose()
    {
        _process.Dispose();
        Guide.Dispose();
        _display.Dispose();
    }

    /// <summary>
    /// A closing window swallows clicks for a moment of game time, and a new question those in a hurry: milliseconds on a fast machine,
    /// frames on a slow one. The game takes one change of a button per frame, so clicks of a button without meaning hold the next real one
    /// back for some frames.
    /// </summary>
    private void LetWindowsFade()
    {
        Thread.Sleep(FadingTime);
        for (var i = 0; i < IdleClicks; i++)
            _display.ClickMiddleButton();
    }

    private void SkipTutorial()
    {
        var store = new Store(new StoreFile(_storePath));
        store.SkipTutorial();
        store.Close();
    }

    /// <summary>Reading a store may write to it, and the game's own has one writer.</summary>
    private Store CopyStore()
    {
        var copy = _storePath + ".copy";
        File.Copy(_storePath, copy, overwrite: true);
        return new Store(new StoreFile(copy));
    }

    private Point CentreOf(string control)
    {
        var centre = ControlPath.CentreOf(Guide.ControlAt(control));
        return new Point(centre.X, centre.Y);
    }

    private void ClickAt(Point pixel)
    {
        ChangeButton(isDown: true, pixel);
        ChangeButton(isDown: false, pixel);
        Guide.Pass(0.2f);
    }

    private void ChangeButton(bool isDown, Point pixel)
    {
        var position = new Vector2(pixel.X, pixel.Y);
        _display.MoveMouse(pixel);
        Guide.Input.Move(position);
        if (isDown)
            _display.Press();
        else
            _display.Release();
        Guide.Input.Change(MouseButton.Left, isDown, position);
    }
}
