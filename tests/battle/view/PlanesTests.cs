/*
 * Checks the planes that rise from an airfield for strikes, patrols and transfers, and the figure
 * that stands there meanwhile. The tests give orders to the view, run frames with Pass, and read
 * the planes in use from the buffer as a string of letters. The figure's isAway must turn false as
 * soon as the planes are recalled or lost, while the planes themselves need more frames to
 * disappear. An empty buffer at the end shows that they were given back.
 */
using System.Numerics;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class PlanesTests
{
    private const int Airfield = Place.RedPort, Target = Place.RedBorder, OtherTarget = Place.BlueCapital;

    private readonly TroopsFixture _map = new();

    public PlanesTests() =>
        _map.Fill((Airfield, TroopsUnitType.Bomber), (Target, TroopsUnitType.Infantry), (OtherTarget, TroopsUnitType.Infantry));

    private IReadOnlyList<ProvinceTroopsUnit3D> Planes => _map.Buffer.modelsInUse;

    /// <summary>
    /// One letter a plane, in the buffer's order. Whatever is not a bomber counts as F.
    /// </summary>
    private string Formation => string.Concat(Planes.Select(plane => plane.template.unitType == TroopsUnitType.Bomber ? 'B' : 'F'));

    [Theory]
    [InlineData(1, 2, "FBB")]
    [InlineData(7, 1, "FFFFFB")]
    [InlineData(20, 1, "FFFFFB")]
    [InlineData(2, 0, "FF")]
    public void A_strike_keeps_over_its_target_until_it_is_recalled(int fighters, int bombers, string formation)
    {
        Strike(fighters, bombers);
        Pass(6);
        Assert.Equal(formation, Formation);
        Assert.True(_map.Get(Airfield).model!.isAway);
        // Heights are rounded to hundredths, and as many different ones as planes means that no
        // two fly at the same height.
        Assert.Equal(formation.Length, Planes.DistinctBy(plane => MathF.Round(plane.Node.Position.Y, 2)).Count());
        AssertCirclingOver(Target);
        Assert.NotEmpty(_map.Explosions.Calls);

        _map.View.ResetProvinceTroopsRotation(Airfield);
        // The figure returns at once, with the planes still in the air; they get 15 seconds to
        // land.
        Assert.False(_map.Get(Airfield).model!.isAway);
        Assert.Equal(formation, Formation);
        Pass(15);
        Assert.Empty(Planes);
    }

    [Fact]
    public void Other_participants_change_the_formation_in_the_air()
    {
        Strike(fighters: 1, bombers: 3);
        Pass(5);
        // A second strike from the same airfield before the first is recalled: the formation in
        // the air must change to the new participants and not grow by them.
        Strike(fighters: 2, bombers: 1);
        Pass(15);

        Assert.Equal("FBF", Formation);
        Assert.True(_map.Get(Airfield).model!.isAway);
    }

    [Theory]
    [InlineData(0.1f, 0)]
    [InlineData(5, 0)]
    [InlineData(0.1f, 3)]
    [InlineData(5, 3)]
    public void Planes_come_down_when_their_airfield_shows_other_troops_or_none_and_others_start_later(float seconds, int infantry)
    {
        Strike(fighters: 2, bombers: 2);
        Pass(seconds);
        _map.View.UpdateTroopsInfoAt(Airfield, TroopsFixture.Describe(TroopsUnitType.Infantry, infantry), updateTroopsDataOnly: false);
        Pass(15);
        Assert.Empty(Planes);

        _map.Fill((Airfield, TroopsUnitType.Bomber));
        Strike(fighters: 0, bombers: 2);
        Pass(3);
        // Exactly two letters, so no plane of the first strike is left over.
        Assert.Equal("BB", Formation);
    }

    [Fact]
    public void The_figure_is_back_when_the_last_plane_is_shot_down()
    {
        Strike(fighters: 0, bombers: 2);
        Pass(4);
        // Two losses are reported, but no fighter took part, so only one of the two bombers falls
        // and the figure stays away.
        _map.View.ShowAirUnitsDeath(Airfield, [TroopsUnitType.Fighter, TroopsUnitType.Bomber]);
        Assert.Equal([true, false], Planes.Select(plane => plane.isFalling));
        Assert.True(_map.Get(Airfield).model!.isAway);

        _map.View.ShowAirUnitsDeath(Airfield, [TroopsUnitType.Bomber]);
        // The last loss brings the figure back immediately, although the falling planes leave the
        // buffer only later.
        Assert.False(_map.Get(Airfield).model!.isAway);
        Pass(2);
        Assert.Empty(Planes);
    }

    [Fact]
    public void A_defence_launches_nothing()
    {
        _map.View.ShowDefense(Airfield, Target, TroopsUnitType.Bomber, 1);
        Pass(2);
        Assert.Empty(Planes);
        Assert.False(_map.Get(Airfield).model!.isAway);
    }

    /// <summary>
    /// A total of -1 or 0 must end the patrol as well. Crashes are not counted unit for unit: 3 of
    /// 5 killed make one explosion, 5 of 5 make two.
    /// </summary>
    [Theory]
    [InlineData(-1, -1, 0)]
    [InlineData(0, 0, 0)]
    [InlineData(5, 0, 0)]
    [InlineData(5, 3, 1)]
    [InlineData(5, 5, 2)]
    public void A_patrol_ends_with_its_losses_and_leaves_nobody_circling(int total, int killed, int crashes)
    {
        _map.View.ShowPatrolAnimation(Airfield, Target, unitsTotal: 10, unitsLevel: 1);
        Pass(10);
        // Ten units are shown by six planes.
        Assert.Equal("FFFFFF", Formation);

        _map.View.FinishPatrolAnimation(Airfield, total, killed);
        Pass(15);
        Assert.Empty(Planes);
        Assert.Equal(crashes, _map.Explosions.Calls.Count);
    }

    /// <summary>
    /// The times catch the planes at different stages of their way, so new orders may arrive before
    /// the last one is carried out.
    /// </summary>
    [Theory]
    [InlineData(0.3f)]
    [InlineData(2.5f)]
    [InlineData(8)]
    public void A_patrol_follows_each_new_target_and_lands_whenever_it_is_told(float seconds)
    {
        _map.View.ShowPatrolAnimation(Airfield, OtherTarget, unitsTotal: 4, unitsLevel: 1);
        // The first update names the target the patrol already has, which must do no harm.
        foreach (var target in new[] { OtherTarget, Target })
        {
            Pass(seconds);
            _map.View.UpdatePatrolTarget(Airfield, target);
        }
        Pass(15);
        AssertCirclingOver(Target);

        // The patrol is called home after another change of target, for the short times while it
        // is still turning there.
        _map.View.UpdatePatrolTarget(Airfield, OtherTarget);
        Pass(seconds);
        _map.View.FinishPatrolAnimation(Airfield, patrolUnitsTotal: 4, killedPatrolUnitsTotal: 1);
        Pass(20);
        Assert.Empty(Planes);
    }

    /// <summary>
    /// A way of 10 allows a height of 0.9, one of 1.2 only 0.45. In the last case the destination
    /// itself lies at 1 and is the highest point.
    /// </summary>
    [Theory]
    [InlineData(10, 0, 0.9f)]
    [InlineData(1.2f, 0, 0.45f)]
    [InlineData(1.2f, 1, 1)]
    public void A_transfer_climbs_as_high_as_its_way_allows(float east, float destinationHeight, float peak)
    {
        var (plane, destination, arrivals, highest) = (
            _map.Buffer.GetModelFor(TroopsSetType.Axis, TroopsUnitType.Fighter, 1).model, new Vector3(east, destinationHeight, 0), 0, 0f);
        plane.ShowRelocateAnimation(Vector3.Zero, destination, () => arrivals++);
        _map.Frames.Run(600, update: _ => highest = MathF.Max(highest, plane.Node.Position.Y));

        // The callback must have come exactly once, and the plane must stand exactly on its
        // destination.
        Assert.Equal((1, destination), (arrivals, plane.Node.Position));
        Assert.Equal(peak, highest, 0.03f);
    }

    /// <summary>
    /// The type with more planes leads the attack, bombers when equal. Bombers are listed first,
    /// though the expected formations start with a fighter, so the order must come from the view.
    /// </summary>
    private void Strike(int fighters, int bombers) => _map.View.ShowAttack(
        Airfield, Target, bombers >= fighters ? TroopsUnitType.Bomber : TroopsUnitType.Fighter, 1,
        [.. Enumerable.Repeat((TroopsUnitType.Bomber, 1), bombers), .. Enumerable.Repeat((TroopsUnitType.Fighter, 1), fighters)]);

    /// <summary>
    /// 60 frames make a second.
    /// </summary>
    private void Pass(float seconds) => _map.Frames.Run((int)(seconds * 60));

    private void AssertCirclingOver(int province)
    {
        // Needed because Assert.All passes on an empty list.
        Assert.NotEmpty(Planes);
        var target = _map.View.GetProvinceTroopsPosition(province);
        // Watches a whole minute and not one moment. The height is set to zero, so only the
        // distance over the ground counts.
        _map.Frames.Run(3600, update: _ =>
            Assert.All(Planes, plane => Assert.InRange(Vector3.Distance(plane.Node.Position with { Y = 0 }, target), 0, 2)));
    }
}
