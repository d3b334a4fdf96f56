using System.Drawing;
using System.Numerics;

namespace MapRoom.Tests.Kit;

/// <summary>
/// The program in its window, played with the mouse of the display. The same game without a window, the guide, goes along
/// and tells where controls and provinces lie. However slow the machine is, each step waits until the window's log has come
/// as far as the guide's, and the picture to rest.
/// </summary>
public sealed class PlayedWindow : IDisposable
{
    private const int Seed = 1, LooksAtRest = 6;
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(2), Moment = TimeSpan.FromMilliseconds(100);
    private static readonly TimeSpan HoldingTime = TimeSpan.FromSeconds(3); // four frames on the slowest machine
    private static readonly string[] Steps = ["Window ", "Turn "];
    private static readonly Color PlateColour = Color.FromArgb(28, 38, 34);

    private readonly Display _display = new();
    private readonly TestedGame _guide = new(seed: Seed);
    private readonly GameProcess _process;
    private readonly string _dataPath;

    public PlayedWindow(string dataPath)
    {
        _dataPath = dataPath;
        _process = new GameProcess(dataPath, "--seed", $"{Seed}", "--language", "en");
    }

    public IBattle Battle => _guide.Get<IBattle>();

    public Snapshot Look() => _display.Look(_guide.Screen.Width, _guide.Screen.Height);

    public void WaitForWindow(string name)
    {
        _guide.WaitForWindow(name, 600);
        CatchUp();
    }

    public void WaitForTurn(int turn)
    {
        _guide.WaitUntil(() => Battle.turnNumber == turn, $"turn {turn} begins", 600);
        WaitForReplay();
    }

    /// <summary>The plate that offers to skip the replay stands on the screen until it ends.</summary>
    public void WaitForReplay()
    {
        _guide.WaitUntil(() => !_guide.Get<ISkipMoviesClipPanel>().visible, "the replay ends", 600);
        CatchUp();
        var plate = BoundsOf("BattleHudWidget/SkipMoviesClipPanelView/skipAnimationPanel");
        if (!SpinWait.SpinUntil(() => { Thread.Sleep(Moment); return Look().ShareOf(PlateColour, plate) < 0.3f; }, Patience))
            throw new TimeoutException("The window's replay does not end");
        WaitForRest();
    }

    public void Click(string control)
    {
        var bounds = BoundsOf(control);
        ClickAt(new Point(bounds.Left + bounds.Width / 2, bounds.Top + bounds.Height / 2));
    }

    public void ClickProvince(int provinceId)
    {
        ClickAt(PlaceOf(provinceId));
        CatchUp();
    }

    /// <summary>Holds the mouse on the troops until they are lifted, and drops them.</summary>
    public void DragTroops(int sourceId, int destinationId)
    {
        MoveTo(PlaceOf(sourceId));
        ChangeButton(isDown: true);
        Thread.Sleep(HoldingTime);
        MoveTo(PlaceOf(destinationId));
        ChangeButton(isDown: false);
        CatchUp();
    }

    public Rectangle BoundsOf(string control) => _guide.Get<IGuiEngine>().GetGuiElementRectAt(control)
        ?? throw new InvalidOperationException($"{control} is not there");

    public Point PlaceOf(int provinceId)
    {
        var place = _guide.Get<Camera>().ToScreen(Battle.GetProvinceBy(provinceId).center);
        return new Point((int)place.X, (int)place.Y);
    }

    /// <summary>The lines of the window's log about errors.</summary>
    public string[] ReadErrors() => Array.FindAll(_process.ReadLog(), static line => line.Contains("ERROR", StringComparison.Ordinal));

    /// <summary>The battles that the window and the guide have stored.</summary>
    public (byte[]? InWindow, byte[]? InGuide) ReadBattles()
    {
        var store = new Store(new StoreFile(Path.Combine(_dataPath, "progress.store")));
        return (new BattleProgressStorage(store, _guide.Get<IProfile>()).GetProgress(), _guide.Get<IBattleProgressStorage>().GetProgress());
    }

    public void Dispose()
    {
        _process.Dispose();
        _guide.Dispose();
        _display.Dispose();
    }

    private void ClickAt(Point pixel)
    {
        MoveTo(pixel);
        ChangeButton(isDown: true);
        ChangeButton(isDown: false);
    }

    private void MoveTo(Point pixel)
    {
        _display.MoveMouse(pixel);
        _guide.Input.Move(new Vector2(pixel.X, pixel.Y));
        Pause();
    }

    private void ChangeButton(bool isDown)
    {
        if (isDown)
            _display.Press();
        else
            _display.Release();
        _guide.Input.Change(MouseButton.Left, isDown, _guide.Input.MousePosition);
        Pause();
    }

    private void Pause()
    {
        Thread.Sleep(Moment);
        _guide.Pass(1);
    }

    /// <summary>Waits until the window has seen every turn and window that the guide has seen, and nothing moves any more.</summary>
    private void CatchUp()
    {
        _guide.Pass(3);
        _process.WaitForLog(_guide.LogLines.Count(line => Steps.Any(step => line.Contains(step, StringComparison.Ordinal))), Steps);
        WaitForRest();
    }

    private void WaitForRest()
    {
        var (last, alike) = (Look(), 0);
        for (var start = DateTime.UtcNow; alike < LooksAtRest && DateTime.UtcNow - start < Patience;)
        {
            Thread.Sleep(Moment);
            var next = Look();
            alike = next.IsLike(last) ? alike + 1 : 0;
            last = next;
        }
    }
}
