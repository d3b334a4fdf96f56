using System.Text.Json;
using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>
/// Times the first opening of each window in a new process, where neither the JIT nor a cache has met it: from the frame that asks for
/// it to the end of its first layout. Monkeys find the windows. There is no GPU, so uploads of glyphs and pictures are not counted.
/// </summary>
internal sealed class MeasuredWindows
{
    public const string Command = "first-openings";

    private const int Monkeys = 7, Steps = 1000;

    private readonly Dictionary<string, Wait> _openings = [];
    private readonly HashSet<string> _seen = [];
    private readonly WaitClock _clock = new();
    private Wait _wait;
    private bool _wasLoading;

    public static void PrintOpenings()
    {
        var windows = new MeasuredWindows();
        for (var number = 0; number < Monkeys; number++)
        {
            using var monkey = new Monkey(seed: number, MonkeysEndurance.ChooseStart(number), windows.Watch);
            monkey.Play(Steps);
        }
        Console.WriteLine(JsonSerializer.Serialize(windows._openings));
    }

    private void Watch(TestedGame game)
    {
        _wasLoading = true;
        game.FrameBegins += () => _clock.TakeFrame(); // the monkey thinks between the frames
        game.FramePassed += () => EndFrame(game);
    }

    /// <summary>The wait dialog is on top while a window's template loads.</summary>
    private void EndFrame(TestedGame game)
    {
        _wait += _clock.TakeFrame();
        if (game.TopWindow == nameof(WaitDialog))
            return;
        if (game.TopWindow is { } window && _seen.Add(window) && !_wasLoading)
            _openings[window] = _wait;
        _wait = default;
        _wasLoading = game.Get<LoadingController>().isLoading;
    }
}
