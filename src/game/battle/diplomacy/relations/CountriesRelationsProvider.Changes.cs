/*
 * Applies the changes of relations. ChangeRelations checks a request with CanChange, hands it to
 * the method for that relation and then raises the general change event; ExitAlliance and
 * FinishTruce are separate entries, and destroyed players arrive through RemoveDestroyedPlayer.
 * Wars are kept in the alliance objects of both sides, truces in the records of both countries, so
 * each step must update two places. Loading and restoring reuse several of the private steps here,
 * bypassing CanChange.
 */
namespace MapRoom.Diplomacy;

public sealed partial class CountriesRelationsProvider
{
    public void ChangeRelations(int country1Id, int country2Id, CountriesRelations relations, int turns)
    {
        if (!isDiplomacyActive)
            return;
        if (!CanChange(_countries[country1Id], _countries[country2Id], relations))
        {
            _log.Ignored(country1Id, country2Id, relations);
            return;
        }
        switch (relations)
        {
            case CountriesRelations.Ally:
                SetCountriesAllies(country1Id, country2Id);
                break;
            case CountriesRelations.Enemy:
                StartWar(country1Id, country2Id);
                break;
            case CountriesRelations.Truce:
                // The alliances stay in each other's enemy lists; just these two countries stop
                // fighting, which listeners hear as the end of a war.
                StartTruce(country1Id, country2Id, turns, notifyEndWar: true);
                _log.TruceStarted(country1Id, country2Id, turns);
                break;
            case CountriesRelations.Neutral:
                FinishWar(country1Id, country2Id);
                break;
            default:
                throw new ArgumentException($"Unknown diplomacy offer with relations type : {relations}");
        }
        TellChange();
    }

    public void ExitAlliance(int countryId)
    {
        if (!isDiplomacyActive)
            return;
        var left = GetAllianceWith(countryId);
        if (left.isEmpty)
        {
            _log.ExitIgnored(countryId);
            return;
        }
        // The country leaves before it gets its own alliance. If two members were left, the old
        // alliance now counts as lone and gives its index back.
        RemoveParticipantFromAlliance(countryId, left);
        var own = new Alliance(Alliance.LoneIndex, countryId);
        // Leaving ends no war: the enemies of the old alliance are entered for the new one too, on
        // both sides.
        left.CopyEnemiesTo(own);
        _countries[countryId].SetAlliance(own);
        Failsafe.Raise(OnCountryLeftAlliance, listener => listener(countryId, left));
        TellChange();
    }

    public void FinishTruce(ITruce truce)
    {
        // Both records drop the truce before listeners hear of it, so a listener that asks for the
        // relation already gets the one beneath.
        _countries[truce.countryId1].FinishTruce(truce.countryId2);
        _countries[truce.countryId2].FinishTruce(truce.countryId1);
        Failsafe.Raise(OnTruceFinished, listener => listener(truce));
        TellChange();
    }

    /// <summary>Listeners are told one by one: an error in the middle of a peace would leave half a war.</summary>
    private void TellChange() => Failsafe.Raise(OnAnyRelationChanged, static listener => listener());

    /// <summary>
    /// Otherwise an alliance could be at war with itself, or a war be announced twice. A pending enemy may still declare war on
    /// the user: that makes it the user's own war.
    /// </summary>
    private bool CanChange(ICountryDiplomacy country1, ICountryDiplomacy country2, CountriesRelations relations) => relations switch
    {
        CountriesRelations.Ally => (country1.alliance.isEmpty || country2.alliance.isEmpty)
            && country1.alliance.GetRelationsTo(country2.alliance) == CountriesRelations.Neutral,
        CountriesRelations.Enemy => country1.GetRelationTo(country2) is CountriesRelations.Neutral or CountriesRelations.Truce
            || (IsPendingWithUser(country1, country2) && country1.alliance.IsInWarWith(country2.alliance)),
        CountriesRelations.Truce => !country1.IsInTruceWith(country2.countryId),
        _ => true,
    };

    private void SetCountriesAllies(int countryId1, int countryId2)
    {
        // The lone country joins the other's alliance, since joining moves a single country. With
        // 3 alone and 5 allied to 8, the host is 5 and the joiner 3. If both are alone, the first
        // joins the second.
        var (host, joiner) = GetAllianceWith(countryId1).isEmpty ? (countryId2, countryId1) : (countryId1, countryId2);
        Failsafe.Raise(OnCountryPlansToJoinAlliance, listener => listener(host, joiner));
        AddParticipantToAlliance(GetAllianceWith(host), _countries[joiner], log: true);
        Failsafe.Raise(OnCountryJoinedAlliance, listener => listener(host, joiner));
    }

    private void AddParticipantToAlliance(IAlliance alliance, ICountryDiplomacy participantDiplomacy, bool log)
    {
        // Wars move while the joiner still has its old alliance; SetAlliance below drops the
        // record's reference to it.
        TransferEnemies(participantDiplomacy.alliance, alliance);
        // Read before the member is added, because isEmpty turns false with the second one.
        // Registering the alliance gives it a free index unless a restored save has already set
        // one.
        var isNew = alliance.isEmpty;
        if (isNew)
            _activeAlliances.Add(alliance);
        if (log && isNew)
            _log.AllianceStarted(alliance, participantDiplomacy.countryId);
        else if (log)
            _log.MemberAdded(alliance, participantDiplomacy.countryId);
        alliance.AddParticipant(participantDiplomacy.countryId);
        participantDiplomacy.SetAlliance(alliance);
    }

    private void TransferEnemies(IAlliance from, IAlliance to)
    {
        foreach (var enemy in from.allianceEnemies)
        {
            // This changes the enemy's list, not the one being walked. The joiner's old alliance
            // keeps its own list, which CopyEnemiesTo needs afterwards.
            enemy.RemoveEnemy(from);
            Failsafe.Raise(OnTransferEnemies, listener => listener(to, from, enemy));
        }
        from.CopyEnemiesTo(to);
        // Destroyed countries remember enemies that no longer list them, so the loop above can't
        // reach their alliances.
        foreach (var destroyed in _countries.Where(country => country.isDestroyed))
            destroyed.alliance.RemoveEnemy(from); // saved by its member's id, that war would come back as one with the new alliance
    }

    private void RemoveParticipantFromAlliance(int countryId, IAlliance alliance)
    {
        alliance.RemoveParticipant(countryId);
        // A single remaining member is no longer an active alliance; removal frees the index for
        // the next one and sets this one to LoneIndex.
        if (alliance.isEmpty)
            _activeAlliances.Remove(alliance);
    }

    private void StartWar(int country1Id, int country2Id)
    {
        // A truce leaves the war between the alliances in place, so ending it is enough to resume
        // the fight. Listeners get a betrayal here instead of a started war.
        if (_countries[country2Id].IsInTruceWith(country1Id))
        {
            FinishTruce(_countries[country2Id].GetTruceWith(country1Id));
            _log.TruceBroken(country1Id, country2Id);
            Failsafe.Raise(OnCountryBetrayed, listener => listener(country1Id, country2Id));
            return;
        }
        // For a pending enemy the alliances are already at war: nothing is added, but the start is
        // still announced.
        SetCountriesEnemies(country1Id, country2Id);
        _log.War("started", GetAllianceWith(country1Id), GetAllianceWith(country2Id));
        Failsafe.Raise(OnWarStarted, listener => listener(country1Id, country2Id));
    }

    /// <summary>Start relations may name a war twice; one peace must still end it.</summary>
    private void SetCountriesEnemies(int countryId1, int countryId2)
    {
        var side1 = GetAllianceWith(countryId1);
        var side2 = GetAllianceWith(countryId2);
        if (side1.IsInWarWith(side2))
            return;
        side1.AddEnemy(side2);
        side2.AddEnemy(side1);
    }

    private void StartTruce(int countryId1, int countryId2, int truceDuration, bool notifyEndWar)
    {
        // Both countries hold the same truce object under the other's id. Adding a second truce
        // for the same pair would throw, which CanChange prevents for requests.
        var truce = new Truce(countryId1, countryId2, truceDuration);
        _countries[countryId1].AddTruce(countryId2, truce);
        _countries[countryId2].AddTruce(countryId1, truce);
        Failsafe.Raise(OnTruceStarted, listener => listener(truce));
        if (notifyEndWar)
            Failsafe.Raise(OnWarFinished, listener => listener(countryId1, countryId2));
    }

    private void FinishWar(int countryId1, int countryId2)
    {
        var side1 = GetAllianceWith(countryId1);
        var side2 = GetAllianceWith(countryId2);
        // Truces between any members of the two sides must go with the war, or GetRelationTo would
        // still answer Truce after the peace. For sides 1, 2 and 3, 4 the pairs 1-3, 1-4, 2-3 and
        // 2-4 are checked.
        foreach (var member1 in side1.allianceParticipants)
            foreach (var member2 in side2.allianceParticipants)
                if (_countries[member1].IsInTruceWith(member2))
                    FinishTruce(_countries[member1].GetTruceWith(member2));
        side1.RemoveEnemy(side2);
        side2.RemoveEnemy(side1);
        _log.War("finished", side1, side2);
        // Raised once for the two countries named in the request, not for each pair of members.
        Failsafe.Raise(OnWarFinished, listener => listener(countryId1, countryId2));
    }

    /// <summary>A player may report its end more than once.</summary>
    private void RemoveDestroyedPlayer(IPlayer player)
    {
        if (!_countries[player.country.id].isDestroyed)
            RemoveDestroyedCountry(_countries[player.country.id]);
    }

    /// <summary>The others forget the country; its own record keeps its last allies, enemies and truces for those who ask.</summary>
    private void RemoveDestroyedCountry(ICountryDiplomacy destroyed)
    {
        var alliance = destroyed.alliance;
        // A lone country's alliance can serve as its memory as it is: the enemies drop it, while
        // its own list stays. A shared alliance lives on without the country, so the memory has to
        // be a copy.
        if (!alliance.isEmpty)
            LeaveMemoryOf(alliance, destroyed);
        else
            foreach (var enemy in alliance.allianceEnemies)
                enemy.RemoveEnemy(alliance);
        foreach (var partner in destroyed.truceCountries)
        {
            // Just the partner's entry is removed. The destroyed country's truces stay, so the
            // walked collection doesn't change and the listener can still be given the truce.
            _countries[partner].FinishTruce(destroyed.countryId);
            Failsafe.Raise(OnTruceFinished, listener => listener(destroyed.GetTruceWith(partner)));
        }
        destroyed.SetDestroyed();
        Failsafe.Raise(OnCountryDestroyed, listener => listener(destroyed.countryId));
    }

    private void LeaveMemoryOf(IAlliance alliance, ICountryDiplomacy destroyed)
    {
        // The copy is taken while the country is still a member and the index is still set. If 4
        // falls out of 2, 4, 6, its memory lists all three and the living alliance 2 and 6.
        var memory = new Alliance(alliance.index, alliance.allianceParticipants);
        foreach (var enemy in alliance.allianceEnemies)
            memory.AddEnemy(enemy);
        RemoveParticipantFromAlliance(destroyed.countryId, alliance);
        destroyed.SetAlliance(memory);
    }
}
