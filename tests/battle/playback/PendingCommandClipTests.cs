using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class PendingCommandClipTests
{
    [Theory]
    [InlineData(false, nameof(IBattleCommandsAnimator.ShowWaitForRelocationAnimation))]
    [InlineData(true)]
    public void An_order_is_shown_unless_it_was_cancelled_before(bool isCancelled, params string[] expected)
    {
        using var battle = new SmallBattlePlan().Put(2, TroopsUnitType.Infantry, Place.RedBorder).Begin();
        var animator = new Stub<IBattleCommandsAnimator>();
        var queue = battle.Get<IBattleCommandsQueue>();
        var producer = new PendingBattleCommandMovieClipProducer(animator.Object, queue, battle.Battle);
        IMovieClip? order = null;
        producer.OnMovieClipCreated += clip => order = clip;
        battle.Order(BattleCommandType.Relocate, Place.RedBorder, Place.RedCapital);
        if (isCancelled)
            queue.CancelCommandsFrom(Place.RedBorder);

        order!.Play(showAnimations: true, MapViewCameraZoomLevel.X1View3D, finishedCallback: null);

        Assert.Equal(expected, animator.Calls);
    }
}
