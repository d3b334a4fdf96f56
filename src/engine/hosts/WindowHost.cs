using MapRoom.Engine.Graphics;
using MapRoom.Engine.Input;
using MapRoom.Engine.Logging;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Myra;

namespace MapRoom.Engine.Hosts;

/// <summary>The MonoGame host: runs the game in a desktop window.</summary>
public sealed class WindowHost : Game, IHost
{
    private const int SmallestWidth = 1280, SmallestHeight = 720;
    private const int MaxFailedFrames = 60;
    private const Key FullScreenKey = Key.F11;
    private const string HiddenDriver = "offscreen"; // SDL's fallback driver when there is no display
    private const string XlibDriver = "x11";
    private static readonly Point[] Sizes = [new(2560, 1440), new(1920, 1080), new(1600, 900)];
    private readonly Func<WindowHost, Screen, IGameRun> _start;
    private readonly GraphicsDeviceManager _graphics;
    private readonly FramePacer _pacer;
    private Screen _screen = null!;
    private IGameRun? _run;
    private MouseEvents? _mouse;
    private Point _windowed;
    private int _failedFrames;

    public WindowHost(WindowSettings settings, Func<WindowHost, Screen, IGameRun> start)
    {
        if (Sdl.VideoDriver == HiddenDriver && Environment.GetEnvironmentVariable("SDL_VIDEODRIVER") == null)
            throw new InvalidOperationException("There is no display. Please start the game from your desktop.");
        if (Sdl.VideoDriver == XlibDriver)
            XlibErrors.OnlyLog();
        _start = start;
        var size = Fits(settings)
            ? new Point(Math.Max(settings.Width, SmallestWidth), Math.Max(settings.Height, SmallestHeight))
            : SuitableSize();
        _graphics = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = size.X,
            PreferredBackBufferHeight = size.Y,
            GraphicsProfile = GraphicsProfile.HiDef,
            SynchronizeWithVerticalRetrace = true,
            HardwareModeSwitch = false,
        };
        _pacer = new FramePacer(Sdl.RefreshRate());
        IsFixedTimeStep = false;
        IsMouseVisible = true;
        InactiveSleepTime = TimeSpan.Zero;
        Window.AllowUserResizing = true;
        Window.Title = settings.Title;
        KeepScreenOn(false);
    }

    /// <summary>Raised after each frame is drawn, while the back buffer can still be read.</summary>
    public event Action? FrameDrawn;

    public int ExitCode { get; private set; }

    /// <summary>The size to restore at the next start.</summary>
    public WindowSettings Settings => new(Window.Title, _windowed.X, _windowed.Y);

    public string SystemLanguage { get; } = Sdl.PreferredLanguage();

    public bool HasOwnTime => false;

    public (int Width, int Height)? SmallDisplay => GraphicsAdapter.DefaultAdapter.CurrentDisplayMode is var display
        && (display.Width < SmallestWidth || display.Height < SmallestHeight) ? (display.Width, display.Height) : null;

    public void Quit(int exitCode = 0)
    {
        ExitCode = exitCode;
        Exit();
    }

    public void OpenPage(Uri page)
    {
        if (Sdl.OpenUrl(page.AbsoluteUri) != 0)
            Log.Error($"no browser opened {page.AbsoluteUri}");
    }

    public void KeepScreenOn(bool isOn)
    {
        if (isOn)
            Sdl.DisableScreenSaver();
        else
            Sdl.EnableScreenSaver();
    }

    protected override void LoadContent()
    {
        Sdl.SetWindowMinimumSize(Window.Handle, SmallestWidth, SmallestHeight);
        MyraEnvironment.Game = this;
        var size = GraphicsDevice.PresentationParameters;
        _screen = new Screen(size.BackBufferWidth, size.BackBufferHeight, GraphicsDevice) { GraphicsMegabytes = Driver.FindMegabytes() };
        _run = _start(this, _screen);
        Listen(_run.Input);
    }

    protected override void Update(GameTime time)
    {
        var size = GraphicsDevice.PresentationParameters;
        _screen.Resize(size.BackBufferWidth, size.BackBufferHeight);
        if (!_graphics.IsFullScreen)
            _windowed = new Point(_screen.Width, _screen.Height);
        _run!.Update(_pacer.WaitForFrame());
    }

    protected override void Draw(GameTime time)
    {
        try
        {
            DrawFrame();
            _failedFrames = 0;
        }
        catch (Exception error) when (++_failedFrames < MaxFailedFrames)
        {
            Log.Error("drawing", error); // Myra runs click handlers while rendering, and one exception must not end the game
        }
        _run!.FinishFrame();
    }

    protected override void Dispose(bool disposing)
    {
        _mouse?.Dispose();
        _run?.Dispose();
        _mouse = null;
        _run = null;
        base.Dispose(disposing);
    }

    private void DrawFrame()
    {
        _screen.DrawWorlds(GraphicsDevice);
        _run!.DrawWindows();
        FrameDrawn?.Invoke();
    }

    private void Listen(InputService input)
    {
        _mouse = new MouseEvents(input);
        Window.KeyDown += (_, key) => Press(input, (Key)key.Key);
        Window.KeyUp += (_, key) => input.Change((Key)key.Key, isDown: false);
        Window.TextInput += (_, text) => input.Type(text.Character);
        Activated += (_, _) => input.Focus(true);
        Deactivated += (_, _) => input.Focus(false);
    }

    private void Press(InputService input, Key key)
    {
        if (key == FullScreenKey)
            SwitchFullScreen();
        else
            input.Change(key, isDown: true);
    }

    private void SwitchFullScreen()
    {
        var display = GraphicsAdapter.DefaultAdapter.CurrentDisplayMode;
        var size = _graphics.IsFullScreen ? _windowed : new Point(display.Width, display.Height);
        _graphics.PreferredBackBufferWidth = size.X;
        _graphics.PreferredBackBufferHeight = size.Y;
        _graphics.ToggleFullScreen();
    }

    private static bool Fits(WindowSettings settings)
    {
        var display = GraphicsAdapter.DefaultAdapter.CurrentDisplayMode;
        return settings.Width > 0 && settings.Width <= display.Width && settings.Height <= display.Height;
    }

    /// <summary>The largest of the usual sizes that leaves the desktop visible around it.</summary>
    private static Point SuitableSize()
    {
        var display = GraphicsAdapter.DefaultAdapter.CurrentDisplayMode;
        return Array.Find(Sizes, size => size.X < display.Width && size.Y < display.Height) is { X: > 0 } fitting
            ? fitting
            : new Point(SmallestWidth, SmallestHeight);
    }
}
