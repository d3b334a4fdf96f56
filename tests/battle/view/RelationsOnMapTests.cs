using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class RelationsOnMapTests
{
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, true)]
    public void The_borders_of_a_country_wait_for_what_is_still_to_be_shown(bool isUsersTurn, bool hasPendingClips)
    {
        using var battle = new SmallBattlePlan().Begin();
        var shown = new List<int>();
        var clips = new List<IMovieClip>();
        var elements = new Stub<IMapProvinceElementsRenderer>().Do(
            nameof(IMapProvinceElementsRenderer.CreateProvinceElementsUpdateOperation),
            (int provinceId, IBattle _) =>
                new Stub<IMapProvinceElementsUpdateOperation>().Do("Perform", () => shown.Add(provinceId)).Object);
        var cinema = new Stub<ICinema>().With(nameof(ICinema.hasPendingClips), hasPendingClips);
        var renderer =
            new DiplomacyRelationsRenderer(battle.Battle, battle.Get<ILockedSeaRoutesProvider>(), [elements.Object], cinema.Object);
        renderer.OnMovieClipCreated += clips.Add;
        battle.Battle.OccupyProvince(Place.Marsh, battle.Reds);
        if (!isUsersTurn)
            battle.Reds.FinishMoves();

        renderer.UpdateCountryBounds(Nation.Red);
        Assert.Empty(shown);
        clips.ForEach(clip => clip.Play(showAnimations: false, MapViewCameraZoomLevel.X1View3D, finishedCallback: null));

        Assert.Equal([Place.RedPort, Place.RedBorder, Place.Marsh], shown);
    }
}
