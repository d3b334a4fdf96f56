using MapRoom.Engine.Hosts;
using MapRoom.Engine.Logging;
using MapRoom.Engine.Sounds;
using MapRoom.Engine.Storage;
using MapRoom.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Desktop;

/// <summary>Opens the window with the game in it.</summary>
internal static class Launcher
{
    private const string Title = "Map Room";
    private const string WidthKey = "WINDOW_WIDTH";
    private const string HeightKey = "WINDOW_HEIGHT";

    public static int Run(string[] arguments)
    {
        // Each service is injected once, so emitting invoke stubs costs more than it saves.
        AppContext.SetSwitch("Switch.System.Reflection.ForceInterpretedInvoke", true);
        Memory.FixMmapThreshold();
        ParentConsole.Attach();
        if (arguments is ["--help"])
        {
            Print(CommandLine.Usage, Console.Out);
            return 0;
        }
        CommandLine line;
        try
        {
            line = CommandLine.Parse(arguments);
        }
        catch (ArgumentException error)
        {
            Print(error.Message, Console.Error);
            return 2;
        }
        var (exitCode, message) = Play(line);
        if (message != null)
            Tell(message, line);
        return exitCode;
    }

    /// <summary>Without a console, as from a Windows shortcut, a wrong option would seem to do nothing.</summary>
    private static void Print(string text, TextWriter console)
    {
        console.WriteLine(text);
        if (console == TextWriter.Null)
            MessageBox.Show(Title, text);
    }

    /// <summary>
    /// Returns the message instead of showing it, because its box may outlive the game: on Linux it is a process of its own, and would
    /// keep the data folder locked.
    /// </summary>
    private static (int ExitCode, string? Message) Play(CommandLine line)
    {
        using var data = ChooseFolder(line);
        if (!data.TryLock())
            return (1, "Map Room is running already.");
        using var log = new LogFile(data.LogPath);
        Log.WriteTo(log.Write);
        Log.IsDetailed = line.IsLogFull;
        if (data.IsTemporary) // and the log goes with it
            Log.MessageReceived += TellDeveloper;
        Store? store = null;
        try
        {
            store = new Store(new StoreFile(data.StorePath));
            return (OpenWindow(line, store), null);
        }
        catch (NoSuitableGraphicsDeviceException error)
        {
            return Fail("Map Room needs a graphics driver with OpenGL 2.1 or newer. Please install or update the driver of "
                + "your graphics card.", error, data);
        }
        catch (Exception error)
        {
            return Fail($"Map Room cannot go on: {error.Message}\n\n{SaveAfterFailure(store)} Details are in {data.LogPath}", error,
                data);
        }
    }

    private static void TellDeveloper(string text, string stackTrace, LogType type)
    {
        if (type is LogType.Error or LogType.Exception)
            Console.Error.WriteLine($"{text}\n{stackTrace}");
    }

    /// <summary>Tells what has become of the player's progress.</summary>
    private static string SaveAfterFailure(Store? store)
    {
        store?.Close();
        return store switch
        {
            null => "Your progress could not be read and was left as it is.",
            { Problem: null } => "Your progress is saved.",
            _ => $"Your latest progress could not be saved: {store.Problem}",
        };
    }

    /// <summary>A battle started from the command line must not replace the player's stored battle.</summary>
    private static DataFolder ChooseFolder(CommandLine line) =>
        line is { DataPath: null, Battle: not null } ? DataFolder.CreateTemporary() : new DataFolder(line.DataPath);

    private static int OpenWindow(CommandLine line, Store store)
    {
        if (line.CloudPath != null)
            CloudFolder.Remember(store, line.CloudPath);
        var options = new GameOptions(line.ContentPath ?? Path.Combine(AppContext.BaseDirectory, "content"), store,
            line.Seed, line.Language, line.Battle, hasSplash: line.Battle == null);
        var settings = new WindowSettings(Title, line.Size.Width, line.Size.Height);
        if (settings.Width == 0)
            settings = settings with { Width = store.Get(WidthKey, 0), Height = store.Get(HeightKey, 0) };
        GameRun? run = null;
        using var window = new WindowHost(settings, (host, screen) => run = new GameRun(options, host, screen, new Speakers()));
        var clicks = new ClickScript(line.Clicks);
        var shot = line.Shot == null ? null : new Screenshot(window, line.Shot, line.After);
        window.FrameDrawn += () => FollowScript(window, run!, clicks, shot);
        StartCompilation(window, options.hasSplash);
        window.Run();
        store.Set(WidthKey, window.Settings.Width);
        store.Set(HeightKey, window.Settings.Height);
        return window.ExitCode;
    }

    /// <summary>The background JIT slows the main thread's start-up, so it waits for the logos, where that thread is idle.</summary>
    private static void StartCompilation(WindowHost window, bool hasSplash)
    {
        if (hasSplash)
            window.FrameDrawn += Start;
        else
            Start();

        void Start()
        {
            window.FrameDrawn -= Start;
            _ = RulesCompilation.Start();
        }
    }

    private static void FollowScript(WindowHost window, GameRun run, ClickScript clicks, Screenshot? shot)
    {
        if (clicks.Failure != null)
        {
            Console.Error.WriteLine(clicks.Failure);
            window.Quit(exitCode: 1);
        }
        else if (clicks.IsDone)
            shot?.Update();
        else if (!run.services.Resolve<LoadingController>().isLoading)
            clicks.Update(run.gui);
    }

    private static (int ExitCode, string Message) Fail(string message, Exception error, DataFolder data)
    {
        Log.Error("the game ended", error);
        data.Keep();
        return (1, message);
    }

    /// <summary>Unattended runs get no message box: it would block the process forever.</summary>
    private static void Tell(string message, CommandLine line)
    {
        Console.Error.WriteLine(message);
        if (line.Shot == null)
            MessageBox.Show(Title, message);
    }
}
