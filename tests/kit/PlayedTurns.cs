using System.Numerics;

namespace MapRoom.Tests.Kit;

/// <summary>Plays turns in the real battle, skipping replays and news.</summary>
public static class PlayedTurns
{
    /// <summary>The first clips begin when the loading screen has gone.</summary>
    public static void WaitForBattle(this TestedGame game)
    {
        game.WaitUntil(() => game.TopWindow == "BattleHudWidget" || AnswerTo(game.TopWindow) != null, "the battle has loaded", seconds: 60);
        game.Pass(1);
        game.WaitForUser();
    }

    public static void ClickMap(this TestedGame game, int provinceId) => game.HoldMouse(provinceId, provinceId, seconds: 0);

    /// <summary>Half a second lifts troops, which are then dropped at the destination.</summary>
    public static void HoldMouse(this TestedGame game, int source, int destination, float seconds)
    {
        game.Input.Change(MouseButton.Left, isDown: true, PlaceOf(game, source));
        game.Pass(seconds);
        game.Input.Change(MouseButton.Left, isDown: false, PlaceOf(game, destination));
        game.Pass(0.5f);
    }

    /// <summary>A province with troops that can attack, and one of their targets that is in view.</summary>
    public static (int Source, int Enemy) FindAttack(this TestedGame game)
    {
        var battle = game.Get<IBattle>();
        var mover = game.Get<IUserTroopsMover>();
        foreach (var source in battle.userPlayer.army.troopsProvinces)
            foreach (var target in mover.GetTroopsPossibleDestinations(source, TroopsBranch.Land)?.provincesIds ?? [])
                if (battle.AreInEnemiesRelations(battle.GetProvinceOwnerId(target), battle.userPlayer.country.id)
                    && battle.GetProvinceTroops(target) is { empty: false })
                    return (source, target);
        throw new InvalidOperationException("The user has nobody to attack");
    }

    /// <summary>Does nothing without pending moves.</summary>
    public static void CarryOutMoves(this TestedGame game)
    {
        if (!game.IsShown("BattleTurnItem/applyMovesButton"))
            return;
        game.Click("BattleTurnItem/applyMovesButton");
        game.WaitForUser();
    }

    public static void EndTurn(this TestedGame game)
    {
        game.LetOthersMove();
        game.WaitUntil(game.HurryOn, "the player can move");
    }

    /// <summary>Ends the turn and returns when the replay is about to begin.</summary>
    public static void LetOthersMove(this TestedGame game)
    {
        var battle = game.Get<IBattle>();
        var turn = battle.turnNumber;
        game.Click("BattleTurnItem/endTurnButton");
        if (game.TopWindow == "QuestionDialog")
            game.Click("QuestionDialog/yes");
        game.WaitUntil(() => battle.turnNumber > turn, "the others have moved");
    }

    /// <summary>Does nothing unless the player could skip now.</summary>
    public static void SkipReplay(this TestedGame game)
    {
        if (game.TopWindow == "BattleHudWidget" && game.Get<ISkipMoviesClipPanel>().visible)
            game.Click("SkipMoviesClipPanelView");
    }

    /// <summary>Skips the replay or puts away one of its windows. True when the player can move.</summary>
    public static bool HurryOn(this TestedGame game)
    {
        if (game.PutAwayWindow())
            return false;
        game.SkipReplay();
        return game.TopWindow == "BattleHudWidget" && game.CanUserMove();
    }

    /// <summary>A window of the replay waits for an answer.</summary>
    public static bool IsUserAsked(this TestedGame game) => AnswerTo(game.TopWindow) != null;

    /// <summary>Closes the windows that the replay opens.</summary>
    public static void WaitForUser(this TestedGame game, float seconds = 30) =>
        game.WaitUntil(() => !game.PutAwayWindow() && game.CanUserMove(), "the player can move", seconds);

    /// <summary>Returns whether such a window was on top.</summary>
    public static bool PutAwayWindow(this TestedGame game)
    {
        var answer = AnswerTo(game.TopWindow);
        if (answer != null)
            game.Click(answer);
        return answer != null;
    }

    public static bool CanUserMove(this TestedGame game) =>
        !game.Get<ISkipMoviesClipPanel>().visible && !game.Get<ICinema>().hasPendingClips
        && game.TopWindow is not ("WaitDialog" or "UserInputLockWidget")
        && game.Get<IBattle>().currentPlayer == game.Get<IBattle>().userPlayer;

    /// <summary>The control that closes a window opened by the replay.</summary>
    public static string? AnswerTo(string? window) => window switch
    {
        "NotificationsWidget" => "NotificationsWidget/close",
        "EventWithOptionsWidget" => "EventWithOptionsWidget/options0",
        "SpecialTaskNotificationWidget" => "SpecialTaskNotificationWidget/close",
        "DiplomacyOfferWidget" or "DiplomacyResourcesRequestWidget" or "DiplomacyDivisionsRequestWidget" => $"{window}/refuseButton",
        _ => null,
    };

    private static Vector2 PlaceOf(TestedGame game, int provinceId) =>
        game.Get<Camera>().ToScreen(game.Get<IProvincesRepository>().GetProvinceBy(provinceId).center);
}
