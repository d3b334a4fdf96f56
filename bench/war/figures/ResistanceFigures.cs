using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>Whether the world turns against a user who does moderately well. Now and then it should, but not as a rule.</summary>
internal sealed class ResistanceFigures : WarFigures
{
    private readonly List<Tally> _wars = [];

    public override void BeginWar(ComputerWar war)
    {
        var tally = new Tally();
        _wars.Add(tally);
        var relations = war.Get<ICountriesRelationsProvider>();
        relations.OnCountryLeftAlliance += (country, alliance) =>
            tally.IsLeft |= country != relations.userCountryId && alliance.Contains(relations.userCountryId);
        relations.OnWarStarted += (_, victim) => tally.IsAttacked |= victim == relations.userCountryId;
    }

    public override IEnumerable<WarRow> GetRows() =>
    [
        WarRow.Sometimes("An ally leaves the user", _wars.ConvertAll(war => war.IsLeft), most: 2),
        WarRow.Sometimes("Somebody declares war on the user", _wars.ConvertAll(war => war.IsAttacked), most: 2),
    ];

    private sealed class Tally
    {
        public bool IsLeft { get; set; }

        public bool IsAttacked { get; set; }
    }
}
