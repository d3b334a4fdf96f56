namespace MapRoom.ContentCheck;

/// <summary>Does each kind of news stand once in its table, with numbers that the kind can reach?</summary>
public sealed class NewsAreComplete : IContentCheck
{
    private const string Address = "configs/gameplay_notifications";

    public void Run(Pack pack, Faults faults)
    {
        var news = pack.Get<GameplayNotificationsConfig>(Address).notifications;
        var sounds = pack.Sounds("battle");
        faults.In(Address).Exactly("kind", news.Select(it => it.type), Enum.GetValues<GameplayNotificationType>());
        foreach (var it in news)
        {
            Check(it, faults.In(Address).At($"{it.type}"));
            if (it.soundName != "")
                faults.In(Address).At($"{it.type}").Known("sound", it.soundName, sounds);
        }
    }

    private static void Check(NotificationParameters it, Faults faults)
    {
        var countsDeaths = it.type is >= GameplayNotificationType.UserLostInfantry and <= GameplayNotificationType.EnemyImportantDefeat;
        var countsParticipants = countsDeaths && it.type >= GameplayNotificationType.UserImportantVictory;
        var isReadiness = it.type == GameplayNotificationType.LowUserWarReadiness;
        faults.Expect(countsParticipants || it.minumimParticipants < 0,
            "counts no participants, so a minimum would silence it; expected -1");
        faults.Expect(countsDeaths || it.minumimDeaths < 0, "counts no deaths, so a minimum would silence it; expected -1");
        faults.Expect(!isReadiness || float.TryParse(it.additionalParameters, CultureInfo.InvariantCulture, out _),
            "additionalParameters must be the readiness below which it warns");
    }
}
