using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

internal sealed class MonkeysEndurance : Endurance
{
    private const int Steps = 2000;

    private static readonly MonkeyStart[] Starts =
    [
        MonkeyStart.Menu, MonkeyStart.Battle, MonkeyStart.SecondComputer, MonkeyStart.Battle, MonkeyStart.Reinstallation,
        MonkeyStart.FirstStart, MonkeyStart.Battle,
    ];

    private readonly SortedDictionary<string, int> _windows = new(StringComparer.Ordinal);

    protected override int UsualCount => 50;

    public static MonkeyStart ChooseStart(int number) => Starts[number % Starts.Length];

    /// <summary>The classes of all windows but these.</summary>
    public static IEnumerable<string> FindOtherWindows(IEnumerable<string> windows) => typeof(GuiWidget).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(GuiWidget)) && !type.IsAbstract).Select(type => type.Name).Except(windows).Order();

    protected override void Play(int number)
    {
        using var monkey = new Monkey(seed: number, ChooseStart(number));
        monkey.Play(Steps);
        foreach (var (window, count) in monkey.Windows)
            _windows[window] = _windows.GetValueOrDefault(window) + count;
    }

    protected override IEnumerable<string> Summarize() =>
    [
        "Reached: " + string.Join(", ", _windows.Select(window => $"{window.Key} {window.Value}")),
        "Not reached: " + string.Join(", ", FindOtherWindows(_windows.Keys)),
    ];
}
