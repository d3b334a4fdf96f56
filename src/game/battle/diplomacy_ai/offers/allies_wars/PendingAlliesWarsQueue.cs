using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

public sealed class PendingAlliesWarsQueue : BaseObject, IPendingAlliesWarsQueue
{
    private const int BytesOfWar = 2 * sizeof(int);

    private readonly List<IPendingAllyWarInfo> _pendingWars = [];
    private readonly List<int> _marks = [];
    private readonly ICountriesRelationsProvider _relations;

    public PendingAlliesWarsQueue(ICountriesRelationsProvider relations)
    {
        _relations = relations;
        relations.OnWarStarted += WarStarted;
        relations.OnCountryPlansToJoinAlliance += CountryPlansToJoinAlliance;
    }

    public event PendingAllyWarResponded? OnResponded;

    public int warsCount => _pendingWars.Count;

    public IPendingAllyWarInfo GetWarInfoAt(int index) => _pendingWars[index];

    /// <summary>A country that has left the victim's alliance still bears its mark; the last answer takes that off too.</summary>
    public void SetResponseReceived(IPendingAllyWarInfo warInfo)
    {
        UnmarkAllianceOf(warInfo.victimCountryId);
        _pendingWars.Remove(warInfo);
        if (_pendingWars.Count == 0)
            ClearMarks(_ => true);
        OnResponded?.Invoke();
    }

    public void ClearMarksOf(int countryId) => ClearMarks(_relations.GetAllianceWith(countryId).Contains);

    /// <summary>Wars that are the user's own by now stay out: restoring them would turn his enemies back into pending ones.</summary>
    public void SaveInternalStateTo(BinaryWriter writer)
    {
        var open = _pendingWars.FindAll(war => IsPending(war.victimCountryId));
        writer.Write(open.Count);
        foreach (var war in open)
        {
            writer.Write(war.aggressorCountryId);
            writer.Write(war.victimCountryId);
        }
    }

    public void RestoreInternalStateFrom(BinaryReader reader)
    {
        _pendingWars.Clear();
        ClearMarks(_ => true);
        for (var left = reader.ReadCount(BytesOfWar); left > 0; left--)
            Add(reader.ReadCountryId(_relations), reader.ReadCountryId(_relations));
    }

    private void WarStarted(int aggressorId, int victimId)
    {
        if (_relations.OfUserTo(aggressorId) == CountriesRelations.Ally)
            Add(aggressorId, victimId);
        else if (victimId == _relations.userCountryId)
            UnmarkAllianceOf(aggressorId);
    }

    private void Add(int aggressorId, int victimId)
    {
        _pendingWars.Add(new PendingWarInfo(aggressorId, victimId));
        MarkAllianceOf(victimId);
    }

    private void CountryPlansToJoinAlliance(int oldMemberId, int newMemberId)
    {
        if (IsPending(oldMemberId) && !IsPending(newMemberId))
            Merge(pendingId: oldMemberId, newMemberId);
        else if (IsPending(newMemberId) && !IsPending(oldMemberId))
            Merge(pendingId: newMemberId, oldMemberId);
    }

    /// <summary>All members of an alliance must be the same to the user, and an open war outweighs a pending one.</summary>
    private void Merge(int pendingId, int partnerId)
    {
        if (_relations.OfUserTo(partnerId) == CountriesRelations.Enemy)
            UnmarkAllianceOf(pendingId);
        else
            MarkAllianceOf(partnerId);
    }

    private bool IsPending(int countryId) => _relations.OfUserTo(countryId) == CountriesRelations.WaitingNeutral;

    private void MarkAllianceOf(int countryId)
    {
        foreach (var member in _relations.GetAllianceWith(countryId).allianceParticipants)
        {
            _marks.Add(member);
            _relations.AddUserPendingEnemy(member);
        }
    }

    private void UnmarkAllianceOf(int countryId)
    {
        foreach (var member in _relations.GetAllianceWith(countryId).allianceParticipants)
            Unmark(member);
    }

    private void ClearMarks(Predicate<int> isCleared) => _marks.FindAll(isCleared).ForEach(Unmark);

    private void Unmark(int countryId)
    {
        if (_marks.Remove(countryId))
            _relations.RemoveUserPendingEnemy(countryId);
    }
}
