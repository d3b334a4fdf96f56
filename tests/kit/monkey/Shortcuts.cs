using System.Numerics;

namespace MapRoom.Tests.Kit;

/// <summary>Gets a battle on to what random input would take too long to reach: later turns, purchases, the tutorial's next step.</summary>
public sealed class Shortcuts(ScriptedRandom dice)
{
    private const int Gift = 300;
    private const float LongestTurn = 20, LongestReplay = 240;

    /// <summary>False when it leaves this step to chance.</summary>
    public bool TryAct(TestedGame game)
    {
        if (!game.IsInBattle)
            return false;
        if (game.Get<IReadOnlyList<StartBattleTutorial>>() is [{ activeTutorialStep: { } lesson }])
            return dice.Between(0, 4) == 0 && TryFollow(game, lesson);
        if (game.TopWindow != nameof(BattleHudWidget) || dice.Between(0, 12) != 0)
            return false;
        if (game.Get<ISkipMoviesClipPanel>().visible)
            Click(game, "SkipMoviesClipPanelView");
        else if (game.CanUserMove())
            EndTurn(game);
        return true;
    }

    private static bool TryFollow(TestedGame game, ITutorialStep lesson)
    {
        if (!game.IsShown(TutorialDriver.Popup))
            return false;
        lesson.FollowLesson(path => Click(game, path), game.ClickMap);
        return true;
    }

    private void EndTurn(TestedGame game)
    {
        game.Get<IBattle>().userPlayer.availableResources += Gift;
        game.Get<IUserDiplomacyPointsProvider>().currentDiplomacyPoints += Gift;
        Click(game, "BattleTurnItem/endTurnButton");
        game.Pass(0.2f); // nobody sees the question sooner
        Click(game, "QuestionDialog/yes");
        if (dice.Between(0, 3) == 0)
            LeavePauseMenuOpen(game);
    }

    /// <summary>Whatever the replay wants to ask has to wait for the pause menu or its question.</summary>
    private void LeavePauseMenuOpen(TestedGame game)
    {
        PassWhile(game, isReplay: false, LongestTurn);
        game.Press(Key.Escape);
        game.Pass(0.5f);
        if (dice.Between(0, 2) == 0)
            Click(game, "PauseWidget/leaveBattle");
        if (game.TopWindow is not (nameof(PauseWidget) or nameof(QuestionDialog)))
            return;
        var left = game.TopWindow;
        PassWhile(game, isReplay: true, LongestReplay);
        game.Pass(2);
        Assert.Equal(left, game.TopWindow);
    }

    private static void PassWhile(TestedGame game, bool isReplay, float seconds)
    {
        for (; seconds > 0 && game.Get<ISkipMoviesClipPanel>().visible == isReplay; seconds--)
            game.Pass(1);
    }

    /// <summary>With the mouse, so that a control that is locked or covered simply takes no click.</summary>
    private static void Click(TestedGame game, string path)
    {
        if (!game.IsShown(path))
            return;
        var centre = ControlPath.CentreOf(game.ControlAt(path));
        foreach (var isDown in (bool[])[true, false])
        {
            game.Input.Change(MouseButton.Left, isDown, new Vector2(centre.X, centre.Y));
            game.Pass(0.1f);
        }
    }
}
