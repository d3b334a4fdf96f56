using MapRoom.Diplomacy;
using MapRoom.Playback;

namespace MapRoom.DiplomacyAi;

public sealed class PendingAlliesWarsInfoProvider(
    IPendingAlliesWarsQueue queue, IInterpreter interpreter, ICountriesRelationsProvider relations, IBattleNotificationsQueue news)
    : BaseObject, IPendingAlliesWarsInfoProvider
{
    public event UserAcceptedAllyWar? OnUserAcceptedWar;

    public int warsCount => queue.warsCount;

    public IPendingAllyWarInfo GetWarInfoAt(int index) => queue.GetWarInfoAt(index);

    /// <summary>A victim that is no longer pending is already the user's own enemy, for instance through its new allies.</summary>
    public void CancelNotValidWars() => RemoveWars(war => relations.OfUserTo(war.aggressorCountryId) != CountriesRelations.Ally
        || relations.OfUserTo(war.victimCountryId) != CountriesRelations.WaitingNeutral);

    public void AcceptOffer(int warIndex)
    {
        var war = queue.GetWarInfoAt(warIndex);
        queue.SetResponseReceived(war);
        Record("events/ID_START_WAR_NOTIFICATION_NAME", "diplomacy/ID_START_WAR_RESULT", relations.GetCountryName(war.victimCountryId));
        OnUserAcceptedWar?.Invoke(war.victimCountryId);
    }

    public void RefuseOffer(int warIndex)
    {
        var war = queue.GetWarInfoAt(warIndex);
        var formerAllies = relations.GetAlliesNames(relations.userCountryId);
        relations.ExitAlliance(relations.userCountryId);
        if (relations.OfUserTo(war.victimCountryId) == CountriesRelations.WaitingNeutral)
            relations.ChangeRelations(relations.userCountryId, war.victimCountryId, CountriesRelations.Neutral, RelationsQuestions.NoLimit);
        queue.SetResponseReceived(war);
        Record("events/ID_LEAVE_ALLIANCE_NOTIFICATION_NAME", "diplomacy/ID_LEAVE_ALLIANCE_RESULT", formerAllies);
    }

    public void JoinWarsAgainst(int countryId)
    {
        var warsBefore = warsCount;
        RemoveWars(war => relations.GetAllianceWith(countryId).Contains(war.victimCountryId));
        queue.ClearMarksOf(countryId);
        if (warsCount < warsBefore)
            OnUserAcceptedWar?.Invoke(countryId);
    }

    private void RemoveWars(Func<IPendingAllyWarInfo, bool> isRemoved)
    {
        for (var i = warsCount - 1; i >= 0; i--)
            if (isRemoved(queue.GetWarInfoAt(i)))
                queue.SetResponseReceived(queue.GetWarInfoAt(i));
    }

    /// <summary>Only for the list of news: the user knows what he has just decided.</summary>
    private void Record(string headerId, string textId, string names) => news.AddNotification(
        headerId, interpreter.Translate(textId).Fill("{[PARAM0]}", names), NotificationImportanceType.OnlyNotification,
        justRead: true, soundName: "");
}
