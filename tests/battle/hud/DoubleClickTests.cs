using System.Numerics;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

[Collection("Screens")]
public sealed class DoubleClickTests
{
    [Fact]
    public void A_double_click_opens_a_window_and_leaves_it_open_and_on_the_map_it_still_reaches_the_aircraft()
    {
        using var game = new TestedGame(battle: new BattleStart("Europe1939", EuropeNation.France));
        game.WaitForBattle();
        var battle = game.Get<IBattle>();
        var airfield = battle.GetProvinceBy(battle.userPlayer.GetAllProvinces("land").First(HasBoth));
        game.Get<IMapViewCamera>().MoveTo(airfield.center, duration: 0.1f, delay: 0);
        game.Pass(1);

        DoubleClick(game, game.Get<Camera>().ToScreen(airfield.center));
        Assert.Equal((airfield.id, TroopsBranch.Air), (game.Get<ISelectedProvince>().id, game.Get<ISelectedProvince>().activeTroopsBranch));

        var button = ControlPath.CentreOf(game.ControlAt("BattleHudWidget/PauseButton"));
        DoubleClick(game, new Vector2(button.X, button.Y));
        Assert.Equal(nameof(PauseWidget), game.TopWindow);

        bool HasBoth(int province) => battle.GetProvinceTroops(province) is { } troops
            && troops.Units(TroopsBranch.Land).Any() && troops.Units(TroopsBranch.Air).Any();
    }

    private static void DoubleClick(TestedGame game, Vector2 pixel)
    {
        foreach (var isDown in (bool[])[true, false, true, false])
            game.Input.Change(MouseButton.Left, isDown, pixel);
        game.Pass(1);
    }
}
