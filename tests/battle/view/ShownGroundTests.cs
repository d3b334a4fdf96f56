using MapRoom.BattleView;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

[Collection("Screens")]
public sealed class ShownGroundTests
{
    /// <summary>Innsbruck lies so high that the plane below its middle belongs to Munich.</summary>
    [Fact]
    public void A_click_hits_the_province_that_is_drawn_there()
    {
        using var game = new TestedGame(battle: new BattleStart("Europe1939", EuropeNation.Germany));
        game.WaitForBattle();
        var camera = game.Get<IMapViewCamera>();
        camera.SetZoomLevel(MapViewCameraZoomLevel.X1View3D, adjustedCallback: null);
        game.Pass(2);
        var missed = new List<int>();

        foreach (var province in game.Get<IProvincesRepository>().All())
        {
            camera.MoveTo(province.center);
            game.Input.Move(game.Get<Camera>().ToScreen(province.center));
            game.Pass(0.02f);
            if (game.Get<PointedProvince>().id != province.id)
                missed.Add(province.id);
        }

        Assert.Empty(missed);
    }
}
