using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>Real fights of the small battle, and what their replay tells the map.</summary>
public sealed class PerformedCommandClipTests
{
    private readonly List<string> _diary = [];
    private readonly Stub<IBattleWorldView> _world = new();

    public PerformedCommandClipTests() =>
        _world.Do(nameof(IBattleWorldView.UpdateTroopsInfoAt), (int province, IProvinceTroopsInfo troops, bool _) =>
            _diary.Add($"{troops.unitsAbsoluteAmount} at {province}"));

    [Fact]
    public void Conquest_is_shown_step_by_step_long_after_it_happened()
    {
        using var battle = ConquerBlueBorder(out var clip);
        Assert.Empty(_diary);
        clip.Play(showAnimations: true, MapViewCameraZoomLevel.X3View2DLandscape, () => _diary.Add("end"));
        Assert.Equal(
        [
            $"fight at {Place.BlueBorder}",
            $"no arrow {Place.RedBorder}-{Place.BlueBorder}",
            $"death at {Place.BlueBorder}",
            $"0 at {Place.BlueBorder}",
            $"new owner of {Place.BlueBorder}",
            $"0 at {Place.RedBorder}",
            $"8 at {Place.BlueBorder}",
            $"0 at {Place.RedBorder}",
            $"8 at {Place.BlueBorder}",
            "end",
        ], _diary);
    }

    [Fact]
    public void A_step_that_throws_does_not_hold_up_the_others()
    {
        using var battle = ConquerBlueBorder(out var clip);
        using var errors = new LoggedErrors();
        _world.Do(nameof(IBattleWorldView.UpdateTroopsInfoAt), (Action)(() => throw new InvalidOperationException("troops")));

        clip.Play(showAnimations: true, MapViewCameraZoomLevel.X3View2DLandscape, () => _diary.Add("end"));

        Assert.Equal([$"new owner of {Place.BlueBorder}", "end"], _diary[^2..]);
    }

    [Fact]
    public void Conquerors_stay_on_the_map_when_the_garrisons_fall_is_skipped()
    {
        TroopsAnimationEventDelegate? fall = null;
        _world.Do(nameof(IBattleWorldView.ShowDeath), (int _, TroopsAnimationEventDelegate fallen) => fall = fallen);
        _world.Do(nameof(IBattleWorldView.UpdateTroopsInfoAt), (int province, IProvinceTroopsInfo troops, bool _) =>
        {
            Interlocked.Exchange(ref fall, null)?.Invoke(); // a figure that is taken away reports the end of its fall
            _diary.Add($"{troops.unitsAbsoluteAmount} at {province}");
        });
        using var battle = ConquerBlueBorder(out var clip);
        clip.Play(showAnimations: true, MapViewCameraZoomLevel.X1View3D, () => _diary.Add("end"));
        clip.SkipAnimations();

        Assert.Equal([$"8 at {Place.BlueBorder}", "end"], _diary[^2..]);
        Assert.Single(_diary, "end");
    }

    [Fact]
    public void A_patrol_comes_home_to_its_airfield_as_it_was_after_the_strike()
    {
        using var battle = new SmallBattlePlan { Installers = { new Bindings(Bind), new Bindings(BindPatrols) } }
            .Put(2, TroopsUnitType.Bomber, Place.RedBorder).Put(4, TroopsUnitType.Infantry, Place.BlueCapital)
            .Put(3, TroopsUnitType.Fighter, Place.BlueBorder).Put(2, TroopsUnitType.Infantry, Place.BlueBorder)
            .Begin();
        var clips = new List<IMovieClip>();
        battle.Get<PatrolMovieClipProducer>().OnMovieClipCreated += clips.Add;
        battle.Order(BattleCommandType.Blow, Place.RedBorder, Place.BlueCapital, TroopsBranch.Air);
        battle.Apply();
        battle.Blues.army.RemoveTroopsFrom(Place.BlueBorder);

        clips.ForEach(clip => clip.Play(showAnimations: true, MapViewCameraZoomLevel.X1View3D, finishedCallback: null));

        Assert.Equal([$"2 at {Place.BlueBorder}"], _diary);
    }

    private static void BindPatrols(ServiceContainer container)
    {
        container.Bind<IBattleCommandsAnimator, BattleCommandsAnimator>();
        container.BindInterfaces<PatrolMovieClipProducer>(andSelf: true, eager: true);
    }

    [Fact]
    public void An_uprising_that_is_wiped_out_falls_in_no_province()
    {
        using var battle = new SmallBattlePlan { Installers = { new Bindings(Bind) } }
            .Put(12, TroopsUnitType.Tanks, Place.RedBorder)
            .Begin();
        var units = battle.Get<ITroopsUnitsFactory>();
        var guerrilla = units.CreateUnit(TroopsUnitType.Infantry, units.guerrillaCountryId, forUserPlayer: false)!;
        guerrilla.ApplyDamage(guerrilla.damageTillDeath - 1);
        battle.Get<IGuerrillaUpsiringCommandApplicator>().AddAttackCommand(Place.RedBorder, [guerrilla]);

        var result = Assert.Single(battle.Get<IGuerrillaUpsiringCommandApplicator>().ApplyPendingCommands());

        Assert.False(guerrilla.alive);
        Assert.Empty(battle.Get<IReadOnlyList<IBattleCommandMovieEpisode>>().OfType<DeathBattleCommandMovieEpisode>().Single()
            .GetEpisodeMovieClip(result));
    }

    private SmallBattle ConquerBlueBorder(out IMovieClip clip)
    {
        var battle = new SmallBattlePlan { Installers = { new Bindings(Bind) } }
            .Put(8, TroopsUnitType.Tanks, Place.RedBorder)
            .Put(1, TroopsUnitType.FieldArtillery, Place.BlueBorder)
            .Begin();
        IMovieClip? last = null;
        battle.Get<IMovieClipProducer>().OnMovieClipCreated += created => last = created;
        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);
        battle.Apply();
        clip = last!;
        return battle;
    }

    private void Bind(ServiceContainer container)
    {
        container.BindInstance(_world.Object);
        container.BindInstance(new Stub<IArrowsRenderer>().Do(nameof(IArrowsRenderer.RemoveArrow),
            (int source, int destination) => _diary.Add($"no arrow {source}-{destination}")).Object);
        container.BindInstance(new Stub<IMapProvinceElementsRenderer>()
            .Do(nameof(IMapProvinceElementsRenderer.CreateProvinceElementsUpdateOperation),
            (int province, IBattle _) => new Stub<IMapProvinceElementsUpdateOperation>().Do(
                nameof(IMapProvinceElementsUpdateOperation.Perform), () => _diary.Add($"new owner of {province}")).Object).Object);
        container.BindInstance(new Stub<IAttack2DEffects>()
            .Do(nameof(IAttack2DEffects.PlayCombatAnimationAt),
                (int province, Attack2DEffectFinishedDelegate done) => Show($"fight at {province}", done))
            .Do(nameof(IAttack2DEffects.PlayDeathAnimationAt),
                (int province, Attack2DEffectFinishedDelegate done) => Show($"death at {province}", done)).Object);
        container.BindInstance(new Stub<ISoundsPlayer>().Object);
        container.BindInstance(new Stub<ITroopsUnits3DModelsBuffer>().Object);
        container.Bind<IProvinceTroopsInfoProvider, TroopsOfOwners>();
        MoviesInstaller.BindEpisodes(container);
        container.BindInterfaces<BattleCommandMovieClipProducer>(eager: true);
    }

    private void Show(string sign, Attack2DEffectFinishedDelegate done)
    {
        _diary.Add(sign);
        done();
    }

    private sealed class TroopsOfOwners(IBattle battle) : IProvinceTroopsInfoProvider
    {
        public event ProvinceTroopsInfoChangedDelegate? OnProvinceTroopsInfoChanged
        {
            add { }
            remove { }
        }

        public IReadOnlyDictionary<int, IProvinceTroopsInfo> GetProvincesTroopsInfo() => new Dictionary<int, IProvinceTroopsInfo>();

        public IProvinceTroopsInfo GetTroopsInfoAt(int provinceId) =>
            new ProvinceTroopsInfo(TroopsSetType.Axis, flag: null, battle.GetProvinceTroops(provinceId), TroopsBranch.Land,
                showLockedUnits: false, showUnitsAbsoluteAmount: false);

        public void UpdateDeselectedProvince(int provinceId)
        {
        }
    }
}
