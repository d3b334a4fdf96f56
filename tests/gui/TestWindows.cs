using System.Numerics;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Gui;

/// <summary>The real GUI engine without a display, and a factory for test windows.</summary>
public sealed class TestWindows : IDisposable
{
    private const string Folder = "prefabs/ui/widget/";
    private static readonly string[] BuiltIn = ["background_fading", "message_dialog", "question_dialog", "wait_dialog"];
    private readonly string _folder = Folders.NewTemporary();
    private readonly ServiceContainer _services = new();
    private readonly GuiScreen _gui;
    private readonly Stage _stage;

    public TestWindows()
    {
        var content = new ContentFolder(Folders.Content);
        var texts = new TextBook(content);
        texts.SetLanguage("en");
        _gui = new GuiScreen(Screen, content, texts, Input);
        foreach (var dialog in BuiltIn)
            AddTemplate(Folder + dialog);
        _services.BindInstance(_gui);
        _services.BindInstance(content);
        _services.BindInstance(Input);
        _services.BindInstance(Templates());
        _services.BindInstance(Sounds.Object);
        _stage = new Stage(_services);
        Engine = new Node(_stage.Root, "gui").Add(new GuiEngine());
    }

    public Screen Screen { get; } = new(1280, 720, device: null);

    public InputService Input { get; } = new();

    public Stub<ISoundsPlayer> Sounds { get; } = new();

    public string? FocusedControl => _gui.Keyboard.Focused?.Id;

    public GuiEngine Engine { get; }

    /// <summary>A registered window; the settings are attributes of its template's root.</summary>
    public TestWindow Make(string settings = "fadeBackgroundWhenOpened=\"false\"", string moreControls = "") =>
        Engine.RegisterWidget<TestWindow>(WriteTemplate(nameof(TestWindow), settings, moreControls));

    public Template WriteTemplate(string className, string settings = "", string moreControls = "")
    {
        File.WriteAllText(Path.Combine(_folder, "window.xml"), $"""
            <Panel Class="{className}" {settings}>
              <Plate Id="first" Width="101" Height="40" />
              <Panel Id="group" Margin="0, 50, 0, 0"><Plate Id="second" Width="101" Height="40" /></Panel>
              {moreControls}
            </Panel>
            """);
        return Templates().Get("window");
    }

    /// <summary>Makes a template of the game known to the test's own.</summary>
    public void AddTemplate(string address)
    {
        var copy = Path.Combine(_folder, address + ".xml");
        Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
        File.Copy(new ContentFolder(Folders.Content).Get(address, ".xml"), copy);
    }

    public TestWindow Open(string settings = "fadeBackgroundWhenOpened=\"false\"")
    {
        var window = Make(settings);
        window.Open();
        return window;
    }

    public void Click(string path) => _gui.Click(path);

    /// <summary>Beside every window.</summary>
    public void ClickCorner()
    {
        foreach (var isDown in (bool[])[true, false])
            Input.Change(MouseButton.Left, isDown, new Vector2(Screen.Width - 1, Screen.Height - 1));
        Pass(2);
    }

    /// <summary>As if the control had been chosen with Tab.</summary>
    public void PressReturnOn(string path) => ControlPath.Find(_gui.Root, path)!.OnKeyDown(Microsoft.Xna.Framework.Input.Keys.Enter);

    public Vector2 CentreOf(string path)
    {
        var centre = ControlPath.CentreOf(ControlPath.Find(_gui.Root, path)!);
        return new Vector2(centre.X, centre.Y);
    }

    /// <summary>Presses or releases the mouse over the middle of a control.</summary>
    public void ChangeMouse(string path, bool isDown) => ChangeMouse(CentreOf(path), isDown);

    public void ChangeMouse(Vector2 place, bool isDown)
    {
        Input.Change(MouseButton.Left, isDown, place);
        Pass(1);
    }

    public void Press(Key key)
    {
        Input.Change(key, isDown: true);
        Input.Change(key, isDown: false);
        Pass(2);
    }

    public void Pass(int frames = 30)
    {
        for (; frames > 0; frames--)
        {
            Input.BeginFrame(1 / 60f);
            _stage.Update(1 / 60f);
            _gui.Draw();
            _stage.FinishFrame();
        }
    }

    public void Dispose()
    {
        _gui.Dispose();
        Directory.Delete(_folder, true);
    }

    private ViewTemplates Templates() => new(new ContentFolder(_folder), typeof(GuiEngine).Assembly, typeof(TestWindow).Assembly);
}
