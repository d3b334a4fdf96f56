using Myra.Graphics2D.UI;

namespace MapRoom.Tests.Kit;

/// <summary>Reads the screen as a player would. Paths are those of <see cref="TestedGame.Click"/>.</summary>
public static class ShownControls
{
    /// <summary>The text of a label, or all texts shown inside a control, joined by spaces.</summary>
    public static string TextOf(this TestedGame game, string path) => string.Join(' ', game.TextsOf(path));

    public static IReadOnlyList<string> TextsOf(this TestedGame game, string path) => game.IsShown(path)
        ? [.. TextsIn(game.ControlAt(path))]
        : throw new InvalidOperationException($"{path} is not shown");

    public static bool IsShown(this TestedGame game, string path) => ControlPath.IsShownAt(game.Get<GuiScreen>().Root, path);

    public static bool IsEnabled(this TestedGame game, string path) => game.ControlAt(path).Enabled;

    /// <summary>A switch that is on, or a tab, row or card that is selected.</summary>
    public static bool IsOn(this TestedGame game, string path) => game.ControlAt(path) switch
    {
        Switch control => control.IsOn,
        Plate plate => plate.Selected,
        var other => throw new InvalidOperationException($"{path}: a {other.GetType().Name} is neither on nor off"),
    };

    public static Widget ControlAt(this TestedGame game, string path) => ControlPath.Demand(game.Get<GuiScreen>().Root, path);

    /// <summary>For a moment a closing window still takes the clicks on what lies behind it.</summary>
    internal static bool IsBehindClosingWindow(this TestedGame game, string path) =>
        game.ControlAt(path) is var control && DisplayGroup.AllowsInput(control)
        && ControlPath.SelfAndParents(ControlPath.At(game.Get<GuiScreen>().Root, ControlPath.CentreOf(control)))
            .OfType<DisplayGroup>().Any(static group => group.IsShut);

    private static IEnumerable<string> TextsIn(Widget widget) => widget switch
    {
        { Visible: false } or TextLabel { Text: "" } => [],
        TextLabel label => [label.Text],
        _ => widget.GetChildren().SelectMany(TextsIn),
    };
}
