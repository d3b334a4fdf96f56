namespace MapRoom.Tests.Kit;

/// <summary>Starts the whole game with a damaged battle. Whether it is refused or not, the player must be able to play on.</summary>
public static class DamagedBattle
{
    /// <summary>False when the battle was refused.</summary>
    public static bool Play(Damage damage)
    {
        using var game = new TestedGame(damage.Battle.ToStore()) { MayFail = true };
        try
        {
            game.WaitForLoading();
            var isRefused = game.Get<DamagedBattleRestart>().isNeeded;
            if (!isRefused || BeginsAnew(game))
                PlayTurn(game);
            Assert.Equal(isRefused ? 1 : 0, game.Errors.Count);
            return !isRefused;
        }
        catch (Exception error)
        {
            throw new InvalidOperationException($"{damage.Description}. Logged: {string.Join('\n', game.Errors.Take(2))}", error);
        }
    }

    /// <summary>A battle that was won is paid instead, and the menus follow.</summary>
    private static bool BeginsAnew(TestedGame game)
    {
        game.WaitForWindow(nameof(MessageDialog));
        var wasWon = !game.Get<IBattleProgressStorage>().hasProgress;
        game.Click("MessageDialog/close");
        if (wasWon)
            game.WaitUntil(() => game.TopWindow is nameof(MainMenuWidget) or nameof(UserLevelUpConfirmationWidget), "the menus are there");
        else
            game.WaitUntil(() => game.IsInBattle && !game.Get<DamagedBattleRestart>().isNeeded, "the battle has begun anew");
        return !wasWon;
    }

    private static void PlayTurn(TestedGame game)
    {
        game.Pass(0.1f);
        if (!WaitForUser(game) || !CarryOutOrders(game))
            return;
        game.LetOthersMove();
        WaitForUser(game);
    }

    private static bool CarryOutOrders(TestedGame game)
    {
        if (game.IsShown("BattleTurnItem/applyMovesButton"))
            game.Click("BattleTurnItem/applyMovesButton");
        game.Pass(0.1f);
        return WaitForUser(game);
    }

    /// <summary>False when the battle is decided and its last window waits for the player.</summary>
    private static bool WaitForUser(TestedGame game)
    {
        game.WaitUntil(() => IsDecided(game) || game.HurryOn(), "the player can move");
        return !IsDecided(game);
    }

    private static bool IsDecided(TestedGame game) => game.TopWindow is nameof(VictoryWidget) or nameof(EndGameWidget)
        || (game.TopWindow == nameof(MessageDialog) && game.Get<IEndGameTracker>().userFailedBattle);
}
