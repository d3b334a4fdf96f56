using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class RelationsOnMapTests
{
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, true)]
    public void Provinces_wars_and_lent_troops_wait_for_what_is_still_to_be_shown(bool isUsersTurn, bool hasPendingClips)
    {
        using var battle = new SmallBattlePlan().Begin();
        var shown = new List<int>();
        var clips = new List<IMovieClip>();
        var elements = new Stub<IMapProvinceElementsRenderer>().Do(
            nameof(IMapProvinceElementsRenderer.CreateProvinceElementsUpdateOperation),
            (int provinceId, IBattle _) =>
                new Stub<IMapProvinceElementsUpdateOperation>().Do("Perform", () => shown.Add(provinceId)).Object);
        var cinema = new Stub<ICinema>().With(nameof(ICinema.hasPendingClips), hasPendingClips);
        var relations = new ShownRelations(battle.Battle, battle.Get<ICountriesRepository>(), battle.Get<ICountriesRelationsProvider>());
        var troops = new Stub<IProvinceTroopsInfoProvider>()
            .Do(nameof(IProvinceTroopsInfoProvider.UpdateDeselectedProvince), shown.Add);
        var figures = new Stub<IBattleWorldView>()
            .Do(nameof(IBattleWorldView.UpdateTroopsInfoAt), (int provinceId, object _, bool _) => shown.Add(provinceId));
        var renderer = new DiplomacyRelationsRenderer(battle.Battle, battle.Get<IProvincesRepository>(), [elements.Object],
            cinema.Object, relations, troops.Object, figures.Object);
        renderer.OnMovieClipCreated += clips.Add;
        if (!isUsersTurn)
            battle.Reds.FinishMoves();

        renderer.UpdateRelations();
        battle.Change(Nation.Red, Nation.Blue, CountriesRelations.Truce, turns: 3);
        renderer.UpdateTroopsAt(Place.RedCapital);
        Assert.Empty(shown);
        Assert.False(relations.AreAtWar(Nation.Red, Nation.Blue));
        clips.ForEach(clip => clip.Play(showAnimations: false, MapViewCameraZoomLevel.X1View3D, finishedCallback: null));

        Assert.Equal([.. battle.Get<IProvincesRepository>().All().Select(province => province.id), Place.RedCapital], shown);
        Assert.True(relations.AreAtWar(Nation.Red, Nation.Blue), "the war of that moment");
    }
}
