namespace MapRoom.Diplomacy;

/// <summary>Puts every change of relations into words for the log.</summary>
public sealed class RelationsLog(CountriesDiplomacies countries) : BaseObject
{
    private const string Prefix = "[DIPLOMACY] ";

    public string NameOf(int countryId) => countries[countryId].country.localizedName;

    public string NamesOf(IEnumerable<int> countryIds) => string.Join(", ", countryIds.Select(NameOf));

    public void TruceStarted(int countryId1, int countryId2, int turns) =>
        Write($"Truce started between countries {NameOf(countryId1)} and {NameOf(countryId2)} for {turns} amount of turns.");

    public void TruceBroken(int countryId1, int countryId2) =>
        Write($"Truce forcibly terminated and war continues between {NameOf(countryId1)} and {NameOf(countryId2)}.");

    /// <param name="state">"started" or "finished"</param>
    public void War(string state, IAlliance side1, IAlliance side2)
    {
        if (side1.isEmpty && !side2.isEmpty)
            (side1, side2) = (side2, side1);
        Write((side1.isEmpty, side2.isEmpty) switch
        {
            (true, true) => $"War {state} between countries {Members(side1)} and {Members(side2)}.",
            (false, true) => $"War {state} between alliance {Describe(side1)} and country {Members(side2)}.",
            _ => $"War {state} between alliances {Describe(side1)} and {Describe(side2)}.",
        });
    }

    public void AllianceStarted(IAlliance alliance, int newMemberId)
    {
        Write($"Start new alliance with index {alliance.index} between {Members(alliance)} and {NameOf(newMemberId)}.");
        EnemiesOf(alliance);
    }

    public void MemberAdded(IAlliance alliance, int newMemberId)
    {
        Write($"Added new member {NameOf(newMemberId)} to alliance {alliance.index} of countries {Members(alliance)}.");
        EnemiesOf(alliance);
    }

    public void Ignored(int countryId1, int countryId2, CountriesRelations relations) =>
        Write($"Ignored a change to {relations} between {NameOf(countryId1)} and {NameOf(countryId2)}: their relations forbid it.");

    public void ExitIgnored(int countryId) =>
        Write($"Ignored the exit of {NameOf(countryId)} from an alliance: it has no allies.");

    private void EnemiesOf(IAlliance alliance) => Write(alliance.hasEnemies
        ? $"Now enemies of alliance {alliance.index} are {string.Join(", ", alliance.allianceEnemies.Select(Members))}."
        : $"Alliance {alliance.index} have no enemies.");

    private string Describe(IAlliance alliance) => $"{alliance.index}: {Members(alliance)}";

    private string Members(IAlliance alliance) => NamesOf(alliance.allianceParticipants);

    internal static void Write(string text) => Log.Line(Prefix + text);
}
