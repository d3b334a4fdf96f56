using System.Drawing;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Window;

[Collection("Screens")]
public sealed class TooltipTests
{
    private const string Group = "BattleHudWidget/HudButtonsToggleGroup/", DiplomacyButton = Group + "diplomacyButton";
    private const int LeastText = 40;
    private static readonly Color Paper = Color.FromArgb(0xec, 0xe2, 0xca), Ink = Color.FromArgb(0x2e, 0x26, 0x1c);
    private static readonly TimeSpan TimeToRest = TimeSpan.FromSeconds(2);

    [WindowFact]
    public void A_tooltip_goes_with_its_window_though_the_mouse_rests()
    {
        using var guide = new TestedGame(battle: new BattleStart("Europe1939", EuropeNation.Germany));
        guide.WaitForBattle();
        guide.Click(Group + "openButton");
        using var display = new Display();
        display.MoveMouse(CentreOf(guide, DiplomacyButton));
        using var game = new GameProcess(Folders.NewTemporary(),
            "--battle", "Europe1939:10:0", "--seed", "1", "--language", "en", "--click", Group + "openButton");
        game.WaitForLog(1, "Replay ends");
        Thread.Sleep(TimeToRest);
        var map = Look();

        guide.Click(DiplomacyButton);
        guide.Pass(1);
        display.Press();
        display.Release();
        game.WaitForLog(1, "Window DiplomacyWidget");
        Thread.Sleep(TimeToRest);
        var window = Look();
        var resources = CentreOf(guide, "DiplomacyWidget/resourcesTotalLabel");
        var tooltip = new Rectangle(resources.X, resources.Y + 20, 90, 40);
        display.MoveMouse(resources);
        game.WaitUntil(() => Look().CountNew(Paper, tooltip, window) > LeastText, "the tooltip");
        display.PressEscape();
        Thread.Sleep(TimeToRest);

        Assert.InRange(Look().CountNew(Ink, tooltip, map), 0, LeastText);

        Snapshot Look() => display.Look(guide.Screen.Width, guide.Screen.Height);
    }

    private static Point CentreOf(TestedGame guide, string control)
    {
        var centre = ControlPath.CentreOf(guide.ControlAt(control));
        return new Point(centre.X, centre.Y);
    }
}
