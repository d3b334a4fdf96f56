/*
 * Reports a capital that changed hands between two countries other than the user's. The kind
 * follows how the user stands to the country that lost it, not to the captor, and whatever is
 * neither ally nor enemy counts as neutral. The loser's name fills placeholder 0, the captor's
 * placeholder 1.
 */
using MapRoom.Diplomacy;

namespace MapRoom.Playback;

public sealed class CapitalCapturedNotification : GameplayNotification
{
    public CapitalCapturedNotification(IProvinceOccupiedEvent occupations, ICountriesRelationsProvider relations, NewsNames names) =>
        occupations.OnCapitalCaptured += (oldOwnerId, newOwnerId) =>
            NotificationCreated(GetTypeFor(oldOwnerId, relations), names.OfCountry(oldOwnerId), names.OfCountry(newOwnerId));

    private static GameplayNotificationType GetTypeFor(int oldOwnerId, ICountriesRelationsProvider relations) =>
        relations.GetCountriesAlliancesRelations(relations.userCountryId, oldOwnerId, includeDestroyedCountries: false) switch
        {
            CountriesRelations.Ally => GameplayNotificationType.CapturedCapitalAlly,
            CountriesRelations.Enemy => GameplayNotificationType.CapturedCapitalEnemy,
            _ => GameplayNotificationType.CapturedCapitalNeutral,
        };
}
