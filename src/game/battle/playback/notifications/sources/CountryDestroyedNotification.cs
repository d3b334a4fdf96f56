namespace MapRoom.Playback;

public sealed class CountryDestroyedNotification(IPlayersRepository playersRepository, NewsNames names) : GameplayNotification
{
    protected override void DoCustomInitialization(IGameplayNotificationsCreator gameplayNotificationsCreator)
    {
        for (var i = 0; i < playersRepository.playersTotal; i++)
            playersRepository.GetPlayerAt(i).OnDestroyed += Report;
    }

    private void Report(IPlayer player) =>
        NotificationCreated(GameplayNotificationType.DestroyedCountry, names.OfCountry(player.country.id));
}
