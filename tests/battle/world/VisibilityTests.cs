using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class VisibilityTests
{
    [Fact]
    public void The_user_sees_troops_of_friends_and_next_to_friends()
    {
        using var battle = new SmallBattlePlan().Allied(Nation.Red, Nation.Green).Begin();
        var access = battle.Get<IProvinceInfoAccessProvider>();

        Assert.True(access.UserCanWatchTroopsDetailsAt(Place.GreenPort));
        Assert.True(access.UserCanWatchTroopsDetailsAt(Place.BlueCapital)); // next to the Greens
        Assert.False(new SmallBattlePlan().Begin().Get<IProvinceInfoAccessProvider>().UserCanWatchTroopsDetailsAt(Place.BlueCapital));
    }

    [Fact]
    public void Others_moves_are_shown_where_they_touch_the_user()
    {
        using var battle = new SmallBattlePlan().Allied(Nation.Red, Nation.Green).Begin();
        var access = battle.Get<IProvinceInfoAccessProvider>();
        Assert.True(access.UserCanWatchBattleCommandResults([Place.GreenPort]));

        battle.Reds.FinishMoves();

        Assert.False(access.UserCanWatchBattleCommandResults([Place.GreenPort]));
        Assert.True(access.UserCanWatchBattleCommandResults([Place.GreenPort, Place.BlueBorder]));
        Assert.True(access.UserCanWatchBattleCommandResults([]));
    }

    [Fact]
    public void The_loss_of_a_province_far_from_the_users_others_is_shown_but_no_later_turn_there()
    {
        using var battle = new SmallBattlePlan().Give(Place.GreenPort, Nation.Red).Begin();
        var access = battle.Get<IProvinceInfoAccessProvider>();
        battle.Reds.FinishMoves();

        battle.Battle.OccupyProvince(Place.GreenPort, battle.Blues);

        Assert.True(access.UserCanWatchBattleCommandResults([Place.GreenPort]));
        battle.Blues.FinishMoves();
        Assert.False(access.UserCanWatchBattleCommandResults([Place.GreenPort]));
    }
}
