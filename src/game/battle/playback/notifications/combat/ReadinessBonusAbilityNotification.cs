/*
 * Reports the readiness gained, with the province of the defeat, only when the user's own country
 * lost and the change is above 0; other countries' defeats pass in silence.
 */
using MapRoom.Commands;

namespace MapRoom.Playback;

/// <summary>Some countries gain readiness from a great defeat.</summary>
public sealed class ReadinessBonusAbilityNotification : GameplayNotification
{
    public ReadinessBonusAbilityNotification(IImportantDefeatReadinessChangeAction defeats, IPlayer userPlayer, NewsNames names) =>
        defeats.OnImportantDefeat += (lostCountryId, provinceId, readiness) =>
        {
            if (readiness > 0 && lostCountryId == userPlayer.country.id)
                NotificationCreated(GameplayNotificationType.ReadinessBonusAbility, names.OfProvince(provinceId), readiness);
        };
}
