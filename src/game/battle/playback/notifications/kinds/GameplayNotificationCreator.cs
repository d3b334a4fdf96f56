/*
 * Receives the reports of registered sources, drops those below their kind's minimums and queues
 * the rest. The boolean result travels back through the event to the source, which may act on it.
 */
namespace MapRoom.Playback;

public sealed class GameplayNotificationCreator(
    IBattleNotificationsQueue battleNotificationsQueue, IInterpreter interpreter, IGameplayNotificationsRepository repository)
    : BaseObject, IGameplayNotificationsCreator
{
    public string GetAdditionalParametersFor(GameplayNotificationType notificationType) =>
        repository.GetInfoFor(notificationType).additionalParameters;

    public void RegisterGameplayNotification(IGameplayNotification notification) => notification.OnNotificationCreated += Create;

    /// <summary>
    /// A minimum of -1 accepts any amount. An amount of -1 fails every minimum from 0 up, so a kind
    /// reported without counts needs both minimums at -1.
    /// </summary>
    private static bool Meets(int amount, int minimum) => minimum == GameplayNotification.NotCounted || amount >= minimum;

    private bool Create(IGameplayNotificationParameters news)
    {
        var info = repository.GetInfoFor(news.notificationType);
        if (!Meets(news.participantsAmount, info.minParticipants) || !Meets(news.deathsAmount, info.minDeaths))
            return false;
        // The description is translated and filled in now, while the name is queued as an id.
        var description = Describe(info.descriptionId, news.parameters);
        battleNotificationsQueue.AddNotification(info.nameId, description, info.importance, justRead: false, info.soundName);
        return true;
    }

    private string Describe(string descriptionId, IReadOnlyList<object> values) =>
        string.Format(CultureInfo.InvariantCulture, interpreter.Translate(descriptionId), [.. values.Select(Localize)]);

    /// <summary>
    /// Only floats get the interpreter's number format; integers and texts go to string.Format
    /// unchanged.
    /// </summary>
    private object Localize(object value) => value is float number ? number.ToText(interpreter) : value;
}
