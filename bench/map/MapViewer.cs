/*
 * Opens a window, loads a battle over many calls of Update, and then either lets the user play
 * with the map, saves a picture, or runs scripts. The first Update that finds the battle ready
 * calls ShowStart, which places the camera and queues the scripts asked for. Draw renders the
 * frame and only then advances the script at the head of the queue, so scripts can read the
 * finished picture. When the last script ends, the window closes; without scripts or a picture to
 * save it stays open.
 */
using System.Diagnostics;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Microsoft.Xna.Framework.Input;

namespace MapRoom.Bench;

/// <summary>A window with a battle's map. The mouse plays as in the game, the keys 1 to 5 choose the level.</summary>
public sealed class MapViewer : Microsoft.Xna.Framework.Game
{
    private const int FramesBeforeShot = 4, FramesBeforeShotOfFight = 120;

    private readonly MapViewerOptions _options;
    private readonly Stopwatch _clock = Stopwatch.StartNew();
    /// <summary>
    /// Run one after the other: the head stays in the queue until its MoveNext returns false.
    /// </summary>
    private readonly Queue<IEnumerator> _scripts = [];
    private Engine.Graphics.Screen _screen = null!;
    private ViewedBattle _battle = null!;
    private MapMeasurement? _measurement;
    private ColouringMeasurement? _colouring;
    private MapChecks? _checks;
    private MouseState _lastMouse;
    /// <summary>
    /// Counts calls of Update since the battle became ready, not since the window opened.
    /// </summary>
    private int _framesShown;

    public MapViewer(MapViewerOptions options)
    {
        _options = options;
        // The manager registers itself with the game, so no reference is kept. Vertical
        // synchronisation is off for measurements and checks, since it would hold the frame rate
        // to the display's.
        _ = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = options.Width,
            PreferredBackBufferHeight = options.Height,
            GraphicsProfile = GraphicsProfile.HiDef,
            SynchronizeWithVerticalRetrace = !options.IsMeasured && !options.IsChecked,
        };
        (IsFixedTimeStep, IsMouseVisible, Window.AllowUserResizing) = (false, true, true);
    }

    /// <summary>What a measurement has found, by level.</summary>
    public IReadOnlyList<(double FramesASecond, double Work)> Speeds => _measurement?.Speeds ?? [];

    public double ColouringMilliseconds => _colouring?.Milliseconds ?? 0;

    public bool HasFailedCheck => _checks is { HasFailed: true };

    protected override void LoadContent()
    {
        // The graphics device exists only from here on, not yet in the constructor.
        _screen = new Engine.Graphics.Screen(_options.Width, _options.Height, GraphicsDevice);
        _battle = new ViewedBattle(_options, _screen);
        _battle.Begin();
    }

    protected override void Update(GameTime time)
    {
        // Follows the window's size, which the user may change. ReadScreen relies on it, as its
        // array must match the back buffer.
        _screen.Resize(GraphicsDevice.PresentationParameters.BackBufferWidth, GraphicsDevice.PresentationParameters.BackBufferHeight);
        // Scripts and pictures need a camera that the mouse and keys cannot disturb.
        if (_battle.IsReady && IsActive && !_options.IsMeasured && !_options.IsChecked && _options.Shot == null)
            ReadInput();
        _battle.Update((float)time.ElapsedGameTime.TotalSeconds);
        // The left side is tested first, so the counter stands still until the battle is ready,
        // and ShowStart runs once.
        if (_battle.IsReady && _framesShown++ == 0)
            ShowStart();
    }

    protected override void Draw(GameTime time)
    {
        _screen.DrawWorlds(GraphicsDevice);
        _battle.Stage.FinishFrame();
        // Equality makes this happen on one frame only; a fight gets 120 frames to develop instead
        // of 4.
        if (_framesShown == (_options.ShowsFight ? FramesBeforeShotOfFight : FramesBeforeShot) && _options.Shot != null)
            SaveScreen(_options.Shot);
        if (_framesShown < FramesBeforeShot || !_scripts.TryPeek(out var script) || script.MoveNext())
            return;
        _scripts.Dequeue();
        if (_scripts.Count == 0)
            Exit();
    }

    private void ShowStart()
    {
        // Shifting by 20 bits turns bytes into units of 1,048,576: 536,870,912 bytes print as 512
        // MB.
        Console.WriteLine($"ready after {_clock.Elapsed.TotalSeconds:0.0} s, {Process.GetCurrentProcess().WorkingSet64 >> 20} MB");
        var scene = new MapViewerScene(_battle, _options);
        scene.Show(_options.Level);
        if (_options.Shot != null || _options.IsMeasured)
            scene.AddCommands();
        if (_options.IsMeasured)
            Measure(scene);
        if (!_options.IsChecked)
            return;
        _checks = new MapChecks(_battle, scene, ReadScreen);
        _scripts.Enqueue(_checks.Run());
    }

    private void Measure(MapViewerScene scene)
    {
        // The count is passed as a function, so it is read when the measurement asks for it and
        // not now.
        _measurement = new MapMeasurement(scene, () => GraphicsDevice.Metrics.DrawCount);
        _colouring = new ColouringMeasurement(_battle, scene);
        _scripts.Enqueue(_measurement.Run());
        _scripts.Enqueue(_colouring.Run());
    }

    private void ReadInput()
    {
        var mouse = Mouse.GetState();
        var keys = Keyboard.GetState();
        var input = _battle.Input;
        var position = new System.Numerics.Vector2(mouse.X, mouse.Y);
        input.Move(position);
        // Only a change against the previous frame is passed on, so holding the button gives one
        // press. This depends on the state being stored at the end.
        if (mouse.LeftButton != _lastMouse.LeftButton)
            input.Change(MouseButton.Left, mouse.LeftButton == ButtonState.Pressed, position);
        // The wheel's value is cumulative and a notch counts 120, so a rise of 240 becomes a turn
        // of 2.
        if (mouse.ScrollWheelValue != _lastMouse.ScrollWheelValue)
            input.Turn((mouse.ScrollWheelValue - _lastMouse.ScrollWheelValue) / 120f);
        // Key 1 is level index 0 and key 5 is index 4.
        for (var level = 0; level < 5; level++)
            if (keys.IsKeyDown(Keys.D1 + level))
                _battle.Get<IMapViewCamera>().SetZoomLevel((MapViewCameraZoomLevel)level, adjustedCallback: null);
        _lastMouse = mouse;
    }

    private Color[] ReadScreen()
    {
        var pixels = new Color[_screen.Width * _screen.Height];
        GraphicsDevice.GetBackBufferData(pixels);
        return pixels;
    }

    private void SaveScreen(string file)
    {
        using var texture = new Texture2D(GraphicsDevice, _screen.Width, _screen.Height);
        // Alpha is forced to 255 so that the saved picture is opaque, whatever the back buffer
        // holds there.
        texture.SetData(Array.ConvertAll(ReadScreen(), pixel => pixel with { A = 255 }));
        using var stream = File.Create(file);
        texture.SaveAsPng(stream, _screen.Width, _screen.Height);
        Exit();
    }
}
