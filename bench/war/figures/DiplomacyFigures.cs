using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>Whether the world moves by itself: what computer players agree among themselves.</summary>
internal sealed class DiplomacyFigures(string scenario) : WarFigures
{
    private readonly List<Tally> _wars = [];

    private Tally Current => _wars[^1];

    public override void BeginWar(ComputerWar war)
    {
        var tally = new Tally();
        _wars.Add(tally);
        var relations = war.Get<ICountriesRelationsProvider>();
        relations.OnWarFinished += (countryId1, countryId2) =>
        {
            if (countryId1 == relations.userCountryId || countryId2 == relations.userCountryId)
                return;
            if (relations.GetCountryDiplomacy(countryId1).IsInTruceWith(countryId2))
                tally.Truces++;
            else
                tally.Peaces++;
        };
    }

    public override void EndTurn(ComputerWar war, int turn)
    {
        var relations = war.Get<ICountriesRelationsProvider>();
        Current.Countries = relations.allCountriesDiplomacies.Count();
        Current.Blocs = relations.alliancesTotal;
    }

    /// <summary>The targets are those of 1939: the later wars begin with fewer countries and with their sides already chosen.</summary>
    public override IEnumerable<WarRow> GetRows() =>
        scenario == "Europe1939" ? GetJudgedRows() : GetJudgedRows().Select(row => new WarRow(row.Name, row.Value));

    private IEnumerable<WarRow> GetJudgedRows()
    {
        var countries = Median(_wars.Select(war => (double)war.Countries));
        yield return new WarRow("Countries left, in the median", $"{countries}", "at least 12", countries >= 12);
        yield return new WarRow("Alliances at the end, in the median", $"{Median(_wars.Select(war => (double)war.Blocs))}");
        yield return new WarRow("Truces between computer players, in all wars", $"{_wars.Sum(war => war.Truces)}");
        yield return new WarRow("Peaces between computer players, in all wars", $"{_wars.Sum(war => war.Peaces)}");
    }

    private sealed class Tally
    {
        public int Truces { get; set; }

        public int Peaces { get; set; }

        public int Countries { get; set; }

        public int Blocs { get; set; }
    }
}
