using System.Numerics;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class TroopsViewTests
{
    private readonly TroopsFixture _map = new();

    public TroopsViewTests() =>
        _map.Fill((Place.RedPort, TroopsUnitType.Tanks), (Place.RedCapital, TroopsUnitType.Infantry),
            (Place.BluePort, TroopsUnitType.Cruiser));

    [Fact]
    public void New_numbers_leave_the_figure_and_its_motion_alone()
    {
        _map.View.ShowTroopsMoving(Place.RedPort, Place.RedCapital, TroopsUnitType.Tanks, 1);
        var figure = _map.Get(Place.RedPort).model!;
        _map.View.UpdateTroopsInfoAt(Place.RedPort, TroopsFixture.Describe(TroopsUnitType.Infantry, units: 7), updateTroopsDataOnly: true);

        Assert.Equal(7, _map.Get(Place.RedPort).infoPanel.amount);
        Assert.Same(figure, _map.Get(Place.RedPort).model);
        Assert.False(figure.troopsAnimator.isAtRest);
        Assert.Equal(90, figure.lookAtAngle, 0.01f); // eastwards

        _map.View.UpdateTroopsInfoAt(Place.RedPort, TroopsFixture.Describe(TroopsUnitType.Infantry), updateTroopsDataOnly: false);
        Assert.NotSame(figure, _map.Get(Place.RedPort).model);
        Assert.True(_map.Get(Place.RedPort).model!.troopsAnimator.isAtRest);
    }

    [Fact]
    public void Land_troops_stand_in_their_province_while_its_aircraft_are_out()
    {
        _map.View.ShowAttack(Place.RedPort, Place.BluePort, TroopsUnitType.Bomber, 1, [(TroopsUnitType.Bomber, 1)]);
        _map.Frames.Run(5);
        AssertStrikeIsOut(isBaseEmpty: false);

        _map.View.UpdateTroopsInfoAt(Place.RedPort, TroopsFixture.Describe(TroopsUnitType.Bomber), updateTroopsDataOnly: true);
        AssertStrikeIsOut(isBaseEmpty: true);

        _map.View.UpdateTroopsInfoAt(Place.RedPort, TroopsFixture.Describe(TroopsUnitType.Tanks), updateTroopsDataOnly: true);
        AssertStrikeIsOut(isBaseEmpty: false);

        void AssertStrikeIsOut(bool isBaseEmpty)
        {
            var figure = _map.Get(Place.RedPort).model!;
            Assert.Equal((isBaseEmpty, isBaseEmpty), (figure.isPlane, figure.isAway));
            Assert.Single(_map.Buffer.modelsInUse, plane => plane.isFlying);
        }
    }

    [Fact]
    public void Troops_that_leave_take_their_figure_along_and_come_back_with_a_new_one()
    {
        _map.View.UpdateTroopsInfoAt(Place.RedPort, troopsInfo: null, updateTroopsDataOnly: false);
        Assert.Null(_map.Get(Place.RedPort).model);
        Assert.False(_map.Get(Place.RedPort).Node.IsActive);

        _map.View.UpdateTroopsInfoAt(Place.RedPort, TroopsFixture.Describe(TroopsUnitType.Tanks), updateTroopsDataOnly: false);
        Assert.NotNull(_map.Get(Place.RedPort).model);
        Assert.True(_map.Get(Place.RedPort).Node.IsActive);
    }

    [Theory]
    [InlineData(MapViewCameraZoomLevel.X1View3D)]
    [InlineData(MapViewCameraZoomLevel.X4View2DPolitical)]
    public void The_end_of_a_unit_is_reported_whether_it_is_seen_or_not(MapViewCameraZoomLevel level)
    {
        var ends = 0;
        _map.View.InitializeForMapZoomLevel(level, 0, 0);
        _map.View.ShowDeath(Place.RedPort, () => ends++);
        _map.Frames.Run(30);
        Assert.Equal(0, ends);
        _map.Frames.Run(120);
        Assert.Equal(1, ends);
    }

    [Fact]
    public void An_end_that_is_cut_off_is_reported_too()
    {
        var ends = 0;
        _map.View.ShowDeath(Place.RedPort, () => ends++);
        _map.View.UpdateTroopsInfoAt(Place.RedPort, troopsInfo: null, updateTroopsDataOnly: false);
        _map.View.ShowDeath(Place.RedPort, () => ends++);
        _map.View.ShowDeath(Place.Marsh, () => ends++); // nobody was ever there

        Assert.Equal(3, ends);
    }

    [Fact]
    public void Every_fall_of_one_figure_reports_its_end()
    {
        var ends = 0;
        _map.View.ShowDeath(Place.RedPort, () => ends++);
        _map.View.ResetProvinceTroopsRotation(Place.RedPort);
        Assert.Equal(1, ends);

        _map.View.ShowDeath(Place.RedPort, () => ends++);
        _map.View.ShowDeath(Place.RedPort, () => ends++);
        _map.Frames.Run(150);
        _map.View.ShowDeath(Place.RedPort, () => ends++);
        _map.Frames.Run(150);
        Assert.Equal(4, ends);
    }

    [Fact]
    public void Tanks_fire_until_they_are_turned_back_and_a_second_order_replaces_the_first()
    {
        _map.View.ShowAttack(Place.RedPort, Place.RedCapital, TroopsUnitType.Tanks, 1, helperTroops: null);
        _map.View.ShowAttack(Place.RedPort, Place.BluePort, TroopsUnitType.Tanks, 1, helperTroops: null);
        _map.Frames.Run(600);
        var explosions = _map.Explosions.Calls.Count;
        Assert.InRange(explosions, 2, 12);

        _map.View.ResetProvinceTroopsRotation(Place.RedPort);
        _map.Frames.Run(600);
        Assert.InRange(_map.Explosions.Calls.Count, explosions, explosions + 1); // a shell may still be in the air
        Assert.True(_map.Get(Place.RedPort).model!.troopsAnimator.isAtRest);
    }

    [Fact]
    public void Ships_turn_their_broadside_to_the_target()
    {
        _map.View.ShowDefense(Place.BluePort, Place.RedPort, TroopsUnitType.Cruiser, 1);
        Assert.Equal(0, _map.Get(Place.BluePort).model!.lookAtAngle, 0.01f); // the target lies in the west
    }

    [Fact]
    public void A_ship_keeps_its_firing_pose_through_the_shot()
    {
        _map.View.ShowDefense(Place.BluePort, Place.RedPort, TroopsUnitType.Cruiser, 1);
        var ship = _map.Get(Place.BluePort).model!;
        var poses = new List<SolidClip>();
        _map.Frames.Run(600, update: _ =>
        {
            if (_map.Frames.Stage.Time - ship.troopsAnimator.lastShootTime < 0.5f)
                poses.Add(ship.troopsAnimator.clip);
        });

        Assert.Same(ship.template.GetClip("shoot"), Assert.Single(poses.Distinct()));
    }

    [Fact]
    public void Count_and_health_appear_and_vanish_together()
    {
        var panel = _map.Get(Place.RedPort).infoPanel;
        panel.FillWith(flagSprite: null, troopsLevel: 1, unitsAmount: 5, meanOs: 50, meanOsFraction: 0.5f, showDetails: false);
        _map.View.ShowTroopsFullInfo(Place.RedPort, show: true);
        Assert.Equal((5, true), (panel.amount, panel.showsHealth));

        _map.View.ShowTroopsFullInfo(Place.RedPort, show: false);
        Assert.Equal((null, false), (panel.amount, panel.showsHealth));
    }

    [Fact]
    public void Figures_on_their_way_arrive_once_in_time_or_when_they_are_hurried()
    {
        var arrivals = 0;
        var tanks = _map.Buffer.GetModelFor(TroopsSetType.Axis, TroopsUnitType.Tanks, 1);
        tanks.model.ShowRelocateAnimation(Vector3.Zero, new Vector3(8, 0, 0), () => arrivals++);
        _map.Frames.Run(110);
        Assert.Equal(0, arrivals);
        _map.Frames.Run(15);
        Assert.Equal(1, arrivals);

        tanks.model.ShowRelocateAnimation(Vector3.Zero, new Vector3(9, 0, 0), () => arrivals++);
        tanks.model.CancelRelocationAnimation();
        tanks.model.CancelRelocationAnimation();
        Assert.Equal((2, 9), (arrivals, tanks.model.Node.Position.X));
    }

    [Fact]
    public void Released_figures_are_lent_again_before_new_ones_are_made()
    {
        var first = _map.Buffer.GetModelFor(TroopsSetType.Axis, TroopsUnitType.Tanks, 1);
        _map.Buffer.ReleaseModel(first);
        _map.Buffer.ReleaseModel(first);

        Assert.NotSame(first.model, _map.Buffer.GetModelFor(TroopsSetType.Axis, TroopsUnitType.Tanks, 2).model);
        Assert.Same(first.model, _map.Buffer.GetModelFor(TroopsSetType.Axis, TroopsUnitType.Tanks, 1).model);
        Assert.NotSame(first.model, _map.Buffer.GetModelFor(TroopsSetType.Axis, TroopsUnitType.Tanks, 1).model);
    }
}
