using MapRoom.Tests.Kit;
using static MapRoom.Tests.Battle.TestEvents;

namespace MapRoom.Tests.Battle;

public sealed class UprisingTests
{
    private const string Units = """[{"type":0,"amount":6},{"type":3,"amount":1}]""";

    private static readonly EventParameters Uprising = Event("it", Effect("guerrilla_uprising", Units) with
    {
        provincesParameters = NoProvinces with { specificProvincesIds = [Place.RedBorder] },
    });

    [Fact]
    public void The_first_uprising_takes_the_province_and_later_ones_join_it_while_there_is_room()
    {
        using var battle = new RestartedBattle(() => new SmallBattlePlan().With(Uprising));
        for (var i = 0; i < 3; i++)
            battle.Now.Befall("it");
        battle.Restart();

        var results = battle.Now.Get<IGuerrillaUpsiringCommandApplicator>().ApplyPendingCommands();

        Assert.Equal([true, false], results.Select(result => result.combat != null));
        battle.Restart();
        Assert.Equal(Nation.Guerrillas, battle.Now.OwnerOf(Place.RedBorder));
        Assert.Equal([(TroopsUnitType.Infantry, 11), (TroopsUnitType.Tanks, 1)],
            battle.Now.UnitsAt(Place.RedBorder).CountBy(unit => unit.type).Select(it => (it.Key, it.Value)).Order());
        Assert.Empty(battle.Now.Get<IGuerrillaUpsiringCommandApplicator>().pendingProvinces);
    }

    [Fact]
    public void A_click_cuts_its_fight_short()
    {
        var diary = new List<string>();
        IMovieClip? uprising = null;
        var battle = new Stub<IBattle>();
        var rebels = new Stub<IGuerrillaUpsiringCommandApplicator>()
            .With<IReadOnlyList<int>>(nameof(IGuerrillaUpsiringCommandApplicator.pendingProvinces), [Place.RedBorder])
            .With<IReadOnlyList<IBattleCommandsExecutionResult>>(
                nameof(IGuerrillaUpsiringCommandApplicator.ApplyPendingCommands), [new Stub<IBattleCommandsExecutionResult>().Object]);
        var episodes = new Stub<IBattleCommandMovieEpisode>().With<IReadOnlyList<IMovieClip>>(
            nameof(IBattleCommandMovieEpisode.GetEpisodeMovieClip),
            [new TestClip(diary, "fight"), new TestClip(diary, "march", endsAtOnce: true)]);
        var producer = new GuerrillaUprisingMovieClipProducer(rebels.Object, battle.Object, [episodes.Object]);
        producer.OnMovieClipCreated += clip => uprising = clip;
        battle.Raise(nameof(IBattle.OnNewTurnStarted));

        uprising!.Play(showAnimations: true, MapViewCameraZoomLevel.X1View3D, () => diary.Add("over"));
        Assert.Equal(["fight"], diary);
        uprising.SkipAnimations();
        Assert.Equal(["fight", "march still", "over"], diary);
    }

    [Fact]
    public void A_strong_garrison_holds_its_province()
    {
        using var battle = new SmallBattlePlan().Put(12, TroopsUnitType.Tanks, Place.RedBorder).With(Uprising).Begin();
        battle.Befall("it");

        var result = Assert.Single(battle.Get<IGuerrillaUpsiringCommandApplicator>().ApplyPendingCommands());

        Assert.False(result.combat!.aggressorWin);
        Assert.Equal(Nation.Red, battle.OwnerOf(Place.RedBorder));
    }
}
