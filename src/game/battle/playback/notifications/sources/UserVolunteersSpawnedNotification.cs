using MapRoom.Economy;

namespace MapRoom.Playback;

public sealed class UserVolunteersSpawnedNotification : GameplayNotification
{
    public UserVolunteersSpawnedNotification(IVolunteersSpawner spawner, NewsNames names) =>
        spawner.OnVolunteersSpawned += provincesIds =>
            NotificationCreated(GameplayNotificationType.VolunteersSpawnAbility, names.OfProvinces(provincesIds));
}
