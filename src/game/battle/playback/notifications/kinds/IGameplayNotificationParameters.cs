namespace MapRoom.Playback;

/// <summary>The data that a source reports about one event.</summary>
public interface IGameplayNotificationParameters
{
    GameplayNotificationType notificationType { get; }

    /// <summary>-1 for kinds that count none.</summary>
    int participantsAmount { get; }

    /// <summary>-1 for kinds that count none.</summary>
    int deathsAmount { get; }

    /// <summary>Texts and numbers for the placeholders, in their order.</summary>
    IReadOnlyList<object> parameters { get; }
}
