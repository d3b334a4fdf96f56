using System.Drawing;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Window;

[Collection("Screens")]
public sealed class PlayTests : IDisposable
{
    private const string EndTurn = "BattleHudWidget/BattleTurnItem/endTurnButton", CarryOut = "BattleHudWidget/BattleTurnItem/applyMovesButton";
    private const int Lille = 36, Rouen = 27, Reims = 46, Nancy = 54;
    private static readonly Color Brass = Color.FromArgb(215, 176, 100), Blue = Color.FromArgb(63, 102, 144);

    private readonly PlayedWindow _game = new(Folders.NewTemporary());

    [WindowFact]
    public void A_newcomer_plays_two_turns_with_the_mouse()
    {
        GoToBattle();

        var before = _game.Look();
        _game.ClickProvince(Lille);
        _game.ClickProvince(Rouen);
        FindArrow(Lille, Rouen, before);
        FinishTurn(1);

        before = _game.Look();
        _game.DragTroops(Reims, Nancy);
        FindArrow(Reims, Nancy, before);
        FinishTurn(2);

        Assert.Empty(_game.ReadErrors());
        var (inWindow, inGuide) = _game.ReadBattles();
        Assert.Equal(inGuide, inWindow); // the same orders give the same battle, whatever the frame rate
    }

    public void Dispose() => _game.Dispose();

    private void GoToBattle()
    {
        _game.WaitForWindow("GdrpDialog");
        Open("GdrpDialog/accept", "MainMenuWidget");
        Open("MainMenuWidget/play", "ScenarioWidget");
        Open("ScenarioWidget/startButton", "SelectMissionWidget");
        Open("SelectMissionWidget/playButton", "StartBonusesWidget");
        Open("StartBonusesWidget/start", "BattleHudWidget");
    }

    private void Open(string control, string window)
    {
        _game.Click(control);
        _game.WaitForWindow(window);
    }

    /// <summary>The arrow lies between the two provinces and is as blue as their plates, which stood there before.</summary>
    private void FindArrow(int source, int destination, Snapshot before)
    {
        var (start, end) = (_game.PlaceOf(source), _game.PlaceOf(destination));
        var between = Rectangle.FromLTRB(Math.Min(start.X, end.X), Math.Min(start.Y, end.Y), Math.Max(start.X, end.X), Math.Max(start.Y, end.Y));
        Assert.InRange(_game.Look().CountNew(Blue, between, before), 200, 2000);
    }

    private void FinishTurn(int turn)
    {
        _game.Click(CarryOut);
        _game.WaitForReplay();
        Assert.True(_game.Look().ShareOf(Brass, _game.BoundsOf(EndTurn)) > 0.5f, "The button for the end of the turn is not on the picture");
        Open(EndTurn, "QuestionDialog");
        _game.Click("QuestionDialog/yes");
        _game.WaitForTurn(turn + 1);
    }
}
