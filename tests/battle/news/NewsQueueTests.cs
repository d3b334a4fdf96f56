using MapRoom.Tests.Kit;
using static MapRoom.Playback.NotificationImportanceType;

namespace MapRoom.Tests.Battle;

public sealed class NewsQueueTests
{
    [Theory]
    [InlineData(BothOptions, false, 1, 1)]
    [InlineData(BothOptions, true, 1, 0)]
    [InlineData(OnlyNotification, false, 1, 0)]
    [InlineData(OnlyNews, false, 0, 1)]
    [InlineData(OnlyNews, true, 0, 0)]
    public void Importance_decides_where_news_go(NotificationImportanceType importance, bool justRead, int kept, int important)
    {
        using var battle = new SmallBattlePlan().Begin();
        var queue = battle.Get<IBattleNotificationsQueue>();

        queue.AddNotification("title", "text", importance, justRead, soundName: "");

        Assert.Equal((kept, important), (queue.GetPendingNotifications().Count, queue.newImportantNotificationsCount));
    }

    [Fact]
    public void News_of_the_others_turns_are_still_unread_in_the_users_next_one()
    {
        using var battle = new SmallBattlePlan().Begin();
        var queue = battle.Get<IBattleNotificationsQueue>();
        Add(queue, "own");
        battle.Reds.FinishMoves();
        Add(queue, "theirs");

        battle.EndTurn();

        Assert.Equal([("own", 1, true), ("theirs", 2, false)], Describe(queue));
        Assert.Equal(1, queue.notReadNotificationsCount);
    }

    [Fact]
    public void Five_turns_with_their_read_marks_and_the_unseen_popup_survive_a_restart()
    {
        var store = new Store();
        Dictionary<string, string> saved;
        using (var battle = new SmallBattlePlan().SavedIn(store).Begin())
        {
            PlaySevenTurns(battle);
            saved = battle.StateOf();
        }

        using var restored = new SmallBattlePlan().SavedIn(store).Begin();

        var queue = restored.Get<IBattleNotificationsQueue>();
        Assert.Equal(saved["notifications"], restored.StateOf()["notifications"]);
        Assert.Equal([3, 4, 5, 6, 7, 7], queue.GetPendingNotifications().Select(news => news.notificationTurnNumber));
        Assert.Equal((1, 1), (queue.notReadNotificationsCount, queue.newImportantNotificationsCount));
        var unseen = queue.GetImportantNotificationAt(0);
        Assert.Equal(("war", "Война", "drum"), (unseen.headerId, unseen.description, unseen.soundName));
        Add(queue, "later");
        Assert.Distinct(queue.GetPendingNotifications().Select(news => news.id));
    }

    [Fact]
    public void A_country_that_fell_before_a_restart_is_not_told_again()
    {
        var store = new Store();
        using (var battle = new SmallBattlePlan().SavedIn(store).Begin())
        {
            battle.Greens.readiness = 0;
            battle.RunFrames();
        }

        using var restored = new SmallBattlePlan().SavedIn(store).Begin();

        Assert.Single(restored.Get<IBattleNotificationsQueue>().GetPendingNotifications(), news => news.headerId == "DestroyedCountry");
    }

    [Fact]
    public void Saved_news_hold_their_importance_by_name_and_a_number_there_is_damage()
    {
        const string beforeImportance = "01000000" + "07000000" + "0141" + "00" + "02000000", readWithSound = "01" + "01" + "0142";
        var sound = Convert.FromHexString(beforeImportance + "0B" + Convert.ToHexString("BothOptions"u8) + readWithSound);
        var damaged = Convert.FromHexString(beforeImportance + "01" + Convert.ToHexString("1"u8) + readWithSound);
        using var battle = new SmallBattlePlan().Begin();
        var queue = (BattleNotificationsQueue)battle.Get<IBattleNotificationsQueue>();

        queue.RestoreInternalProgressChunkStateFrom(sound);

        Assert.Equal([("A", 2, true)], Describe(queue));
        Assert.Equal(sound, queue.GetInternalProgressChunkState());
        Assert.Throws<InvalidDataException>(() => queue.RestoreInternalProgressChunkStateFrom(damaged));
    }

    private static void PlaySevenTurns(SmallBattle battle)
    {
        var queue = battle.Get<IBattleNotificationsQueue>();
        for (var turn = 1; turn < 7; turn++)
        {
            Add(queue, "old");
            battle.EndTurn();
        }
        Add(queue, "seen");
        queue.AddNotification("war", "Война", BothOptions, justRead: false, "drum");
        battle.RunFrames();
        queue.SetNotificationRead(turnNumber: 7, queue.GetPendingNotifications()[^2].id);
        battle.RunFrames();
    }

    private static void Add(IBattleNotificationsQueue queue, string title) =>
        queue.AddNotification(title, description: "", BothOptions, justRead: false, soundName: "");

    private static IEnumerable<(string, int, bool)> Describe(IBattleNotificationsQueue queue) =>
        queue.GetPendingNotifications().Select(news => (news.headerId, news.notificationTurnNumber, news.isRead));
}
