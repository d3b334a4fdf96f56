using MapRoom.Tests.Kit;
using static MapRoom.Diplomacy.CountriesRelations;

namespace MapRoom.Tests.Battle;

public sealed class AlliesWarsTests
{
    private readonly RelationsFixture _world = new("2+3 4+5 6 7; 2-7");
    private readonly PendingAlliesWarsQueue _queue;
    private readonly PendingAlliesWarsInfoProvider _wars;
    private readonly List<int> _joined = [];

    public AlliesWarsTests()
    {
        _queue = new PendingAlliesWarsQueue(_world.Relations);
        _wars = new PendingAlliesWarsInfoProvider(_queue, new KeysAsTexts(), _world.Relations,
            new Stub<IBattleNotificationsQueue>().Object);
        _wars.OnUserAcceptedWar += _joined.Add;
        _world.Change(3, 4, Enemy);
    }

    private IEnumerable<CountriesRelations> UserToOthers => Enumerable.Range(3, 5).Select(id => _world.Between(2, id));

    [Fact]
    public void The_victims_wait_until_the_user_joins_and_his_own_wars_ask_nothing()
    {
        _world.Change(2, 6, Enemy);
        Assert.Equal([Ally, WaitingNeutral, WaitingNeutral, Enemy, Enemy], UserToOthers);

        _wars.AcceptOffer(0);

        Assert.Equal([Ally, Enemy, Enemy, Enemy, Enemy], UserToOthers);
        Assert.Equal([4], _joined);
        Assert.Equal(0, _wars.warsCount);
    }

    [Fact]
    public void Refusing_one_war_ends_it_and_the_alliance_and_leaves_the_other_wars_unasked()
    {
        _world.Change(3, 6, Enemy);

        _wars.RefuseOffer(0);
        _wars.CancelNotValidWars();

        Assert.Equal([Neutral, Neutral, Neutral, Enemy, Enemy], UserToOthers);
        Assert.Equal(Enemy, _world.Between(3, 4));
        Assert.Equal(0, _wars.warsCount);
        Assert.Empty(_joined);
    }

    [Theory]
    [InlineData(6, WaitingNeutral)]
    [InlineData(7, Enemy)]
    public void A_newcomer_and_the_victims_become_the_same_to_the_user(int newcomer, CountriesRelations both)
    {
        _world.Change(4, newcomer, Ally);

        Assert.All(_world.AlliesOf(4), member => Assert.Equal(both, _world.Between(2, member)));
    }

    [Fact]
    public void A_war_that_has_become_the_users_own_is_not_asked_and_a_restart_does_not_touch_it()
    {
        _world.Change(4, 7, Ally);
        using var saved = new BinaryReader(new MemoryStream(SavedState.Write(_queue.SaveInternalStateTo)));

        _queue.RestoreInternalStateFrom(saved);
        Assert.Equal([Ally, Enemy, Enemy, Neutral, Enemy], UserToOthers);

        _world.Change(3, 6, Enemy);
        _world.Change(6, 2, Enemy);
        _wars.CancelNotValidWars();
        Assert.Equal((0, 0), (_wars.warsCount, _joined.Count));
    }

    [Fact]
    public void A_victim_that_declares_war_on_the_user_stays_his_enemy_whatever_he_answers()
    {
        _world.Change(5, 2, Enemy);
        Assert.Equal([Ally, Enemy, Enemy, Neutral, Enemy], UserToOthers);

        _wars.RefuseOffer(0);

        Assert.Equal([Neutral, Enemy, Enemy, Neutral, Enemy], UserToOthers);
    }

    [Fact]
    public void A_country_that_left_the_victim_does_not_stay_pending()
    {
        _world.Relations.ExitAlliance(5);

        _wars.AcceptOffer(0);

        Assert.Equal(Enemy, _world.Between(2, 5));
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void An_attack_on_a_pending_country_joins_only_the_war_against_its_alliance(bool hasLeftTheVictim, int warsJoined)
    {
        _world.Change(3, 6, Enemy);
        if (hasLeftTheVictim)
            _world.Relations.ExitAlliance(5);

        _wars.JoinWarsAgainst(5);

        Assert.Equal([Ally, hasLeftTheVictim ? WaitingNeutral : Enemy, Enemy, WaitingNeutral, Enemy], UserToOthers);
        Assert.Equal((warsJoined, 2 - warsJoined), (_joined.Count, _wars.warsCount));
    }
}
