namespace MapRoom.Playback;

/// <summary>The settings of one kind of battle news.</summary>
public interface IGameplayNotificationInfo
{
    string nameId { get; }

    string descriptionId { get; }

    NotificationImportanceType importance { get; }

    string soundName { get; }

    int minParticipants { get; }

    int minDeaths { get; }

    string additionalParameters { get; }
}
