/*
 * Compares the table of notifications with the enum of their kinds, looks up their sounds, and
 * tests the numbers of each row. FindFault returns null for a row in order, and OfType drops these
 * nulls. An empty soundName is not looked up.
 */
using MapRoom.Playback;

namespace MapRoom.ContentCheck;

/// <summary>Does each kind of news stand once in its table, with numbers that the kind can reach?</summary>
public sealed class NewsAreComplete : IQuestion
{
    private const string File = "configs/gameplay_notifications.json";

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var news = pack.Get<GameplayNotificationsConfig>("configs/gameplay_notifications").notifications;
        return Find.Differences("the kind", Enum.GetValues<GameplayNotificationType>(), Array.ConvertAll(news, it => it.type), File)
            .Concat(Find.Unknown("sound", news.Where(it => it.soundName != "").Select(it => (it.soundName, $"{File}: {it.type}")), pack.Sounds("battle")))
            .Concat(news.Select(FindFault).OfType<string>());
    }

    private static string? FindFault(NotificationParameters it)
    {
        // Both ranges rest on the order of GameplayNotificationType, so a member inserted between
        // the bounds is counted with them.
        var (countsParticipants, countsDeaths) = (it.type is >= GameplayNotificationType.UserImportantVictory and <= GameplayNotificationType.EnemyImportantDefeat,
            it.type is >= GameplayNotificationType.UserLostInfantry and <= GameplayNotificationType.EnemyImportantDefeat);
        // A negative minimum is treated as unset, while 0 already counts as one.
        if ((it.minumimParticipants >= 0 && !countsParticipants) || (it.minumimDeaths >= 0 && !countsDeaths))
            return $"{File}: {it.type} counts no units, so a minimum would silence it; expected -1";
        // The invariant culture makes "0.5" parse alike whatever the machine's language.
        return it.type == GameplayNotificationType.LowUserWarReadiness && !float.TryParse(it.additionalParameters, CultureInfo.InvariantCulture, out _)
            ? $"{File}: {it.type}.additionalParameters is «{it.additionalParameters}», expected the readiness below which it warns"
            : null;
    }
}
