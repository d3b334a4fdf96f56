using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

/// <summary>What the attacked side is shown to do while orders come and go.</summary>
public sealed class DefenceClipsTests
{
    private readonly List<string> _diary = [];

    [Theory]
    [InlineData(TroopsUnitType.Infantry, 1)]
    [InlineData(TroopsUnitType.FieldArtillery, 0)]
    [InlineData(TroopsUnitType.Fighter, 0)]
    public void Only_troops_of_the_line_answer_an_attack(TroopsUnitType defender, int answers)
    {
        using var battle = Begin(new SmallBattlePlan().Put(2, TroopsUnitType.Tanks, Place.RedBorder).Put(2, defender, Place.BlueBorder));
        battle.Order(BattleCommandType.Attack, Place.RedBorder, Place.BlueBorder);
        Assert.Equal(answers, _diary.Count);
    }

    [Fact]
    public void Defenders_face_the_first_attacker_that_is_left()
    {
        using var battle = Begin(new SmallBattlePlan().Give(Place.GreenPort, Nation.Red).Give(Place.BlueBorder, Nation.Red)
            .Put(2, TroopsUnitType.Tanks, Place.BlueBorder).Put(2, TroopsUnitType.Tanks, Place.GreenPort)
            .Put(1, TroopsUnitType.Infantry, Place.BlueCapital).Put(3, TroopsUnitType.FieldArtillery, Place.BlueCapital));
        battle.Order(BattleCommandType.Attack, Place.BlueBorder, Place.BlueCapital);
        battle.Order(BattleCommandType.Attack, Place.GreenPort, Place.BlueCapital);
        battle.Get<AttackDefendersMovieClipProducer>().ShowPendingCommands();
        battle.Get<IBattleCommandsQueue>().CancelCommandsFrom(Place.BlueBorder);
        battle.Get<IBattleCommandsQueue>().CancelCommandsFrom(Place.GreenPort);

        string[] first = [$"Infantry of {Place.BlueCapital} faces {Place.BlueBorder}"];
        Assert.Equal(
            [.. first, .. first, $"Infantry of {Place.BlueCapital} faces {Place.GreenPort}", $"{Place.BlueCapital} rests"], _diary);
    }

    [Fact]
    public void A_patrol_stays_while_its_province_is_threatened_then_turns_to_the_next_strike_and_lands_after_the_last()
    {
        using var battle = BeginAirWar();
        Strike(battle, Place.RedBorder, Place.BlueBorder);
        Strike(battle, Place.RedCapital, Place.BlueBorder);
        Strike(battle, Place.RedPort, Place.BlueCapital);
        foreach (var source in new[] { Place.RedBorder, Place.RedCapital, Place.RedPort })
            battle.Get<IBattleCommandsQueue>().CancelCommandsFrom(source);

        Assert.Equal(
        [
            $"3 of {Place.BluePort} guard {Place.BlueBorder}", $"{Place.BluePort} turns to {Place.BlueCapital}",
            $"{Place.BluePort} lands, -1 fought",
        ], _diary);
    }

    [Fact]
    public void A_performed_strike_ends_its_patrol_and_frees_it_for_the_next()
    {
        using var battle = BeginAirWar();
        Strike(battle, Place.RedBorder, Place.BlueBorder);
        battle.Apply();
        Strike(battle, Place.RedCapital, Place.BlueCapital);

        Assert.Equal($"{Place.BluePort} lands, 3 fought", _diary[1]);
        Assert.EndsWith($"guard {Place.BlueCapital}", _diary[2]);
    }

    [Fact]
    public void Fighters_out_of_range_stay_on_the_ground()
    {
        using var battle = BeginAirWar(fightersRange: 3);
        Strike(battle, Place.RedBorder, Place.BlueBorder);
        Assert.Empty(_diary);
    }

    private static void Strike(SmallBattle battle, int source, int target) =>
        battle.Order(BattleCommandType.Blow, source, target, TroopsBranch.Air);

    private SmallBattle BeginAirWar(int fightersRange = 8) => Begin(new SmallBattlePlan()
        .ChangeUnits(unit => unit.unitType == TroopsUnitType.Fighter ? unit with { range = fightersRange } : unit)
        .Put(2, TroopsUnitType.Bomber, Place.RedBorder).Put(2, TroopsUnitType.Bomber, Place.RedCapital)
            .Put(2, TroopsUnitType.Bomber, Place.RedPort)
        .Put(4, TroopsUnitType.Infantry, Place.BlueBorder).Put(4, TroopsUnitType.Infantry, Place.BlueCapital)
        .Put(3, TroopsUnitType.Fighter, Place.BluePort));

    private SmallBattle Begin(SmallBattlePlan plan)
    {
        plan.Installers.Add(new Bindings(Bind));
        var battle = plan.Begin();
        foreach (var producer in new IMovieClipProducer[]
            { battle.Get<AttackDefendersMovieClipProducer>(), battle.Get<PatrolMovieClipProducer>() })
            producer.OnMovieClipCreated += clip => clip.Play(showAnimations: true, MapViewCameraZoomLevel.X1View3D, finishedCallback: null);
        return battle;
    }

    private void Bind(ServiceContainer container)
    {
        container.BindInstance(new Stub<IBattleCommandsAnimator>()
            .Do(nameof(IBattleCommandsAnimator.ShowDefendersAnimations),
                (int victim, int aggressor, TroopsUnitType type, int _) => _diary.Add($"{type} of {victim} faces {aggressor}"))
            .Do(nameof(IBattleCommandsAnimator.CancelDefendersAnimation), (int victim) => _diary.Add($"{victim} rests"))
            .Do(nameof(IBattleCommandsAnimator.ShowPatrolAnimations),
                (int source, int victim, int total, int _) => _diary.Add($"{total} of {source} guard {victim}"))
            .Do(nameof(IBattleCommandsAnimator.ShowChangePatrolTargetAnimation),
                (int source, int victim) => _diary.Add($"{source} turns to {victim}"))
            .Do(nameof(IBattleCommandsAnimator.FinishPatrolAnimation),
                (int source, int total, int _, IProvinceTroopsInfo _) => _diary.Add($"{source} lands, {total} fought"))
            .Object);
        container.BindInstance(new Stub<IProvinceTroopsInfoProvider>().Object);
        container.BindInterfaces<AttackDefendersMovieClipProducer>(andSelf: true, eager: true);
        container.BindInterfaces<PatrolMovieClipProducer>(andSelf: true, eager: true);
    }
}
