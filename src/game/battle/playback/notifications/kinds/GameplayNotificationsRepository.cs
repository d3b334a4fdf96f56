/*
 * Loads the settings of each kind of news from the config into a dictionary, which GetInfoFor then
 * reads. LoadData must have finished before the first report arrives.
 */
namespace MapRoom.Playback;

public sealed class GameplayNotificationsRepository : AsyncDataInitializer<IAssetsContainer>, IGameplayNotificationsRepository
{
    private readonly Dictionary<GameplayNotificationType, IGameplayNotificationInfo> _notifications = [];

    /// <summary>
    /// Throws KeyNotFoundException for a kind that the config lacks, and for every kind until
    /// loading is done.
    /// </summary>
    public IGameplayNotificationInfo GetInfoFor(GameplayNotificationType type) => _notifications[type];

    public override IEnumerator LoadData(IAssetsContainer assetsContainer)
    {
        var config = assetsContainer.LoadAssetAsync<GameplayNotificationsConfig>("configs/gameplay_notifications");
        // Waits for the asset, as its content is demanded on the next step.
        yield return config;
        // Add throws on a repeated type, so each kind may stand in the config only once.
        foreach (var parameters in config.Demand().notifications)
            _notifications.Add(parameters.type, new GameplayNotificationInfo(parameters));
    }

    private sealed class GameplayNotificationInfo(NotificationParameters notificationParameters) : BaseObject, IGameplayNotificationInfo
    {
        public string nameId => notificationParameters.nameId;

        public string descriptionId => notificationParameters.descriptionId;

        public NotificationImportanceType importance => notificationParameters.importance;

        public string soundName => notificationParameters.soundName;

        /// <summary>
        /// GameplayNotificationCreator reads -1 here, and in minDeaths, as no minimum.
        /// </summary>
        public int minParticipants => notificationParameters.minumimParticipants;

        public int minDeaths => notificationParameters.minumimDeaths;

        public string additionalParameters => notificationParameters.additionalParameters;
    }
}
