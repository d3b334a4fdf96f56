using MapRoom.Tests.Kit;

namespace MapRoom.Bench;

/// <summary>How many of the alliances that history offers the user are still valid when he is asked.</summary>
internal sealed class ScriptedOffersFigures : WarFigures
{
    private readonly List<IDiplomacyAIOffer> _new = [];
    private int _made, _asked;

    public override void BeginWar(ComputerWar war)
    {
        _new.Clear();
        war.Get<IReadOnlyList<IAIDiplomacyOfferCreateAction>>().OfType<DiplomacyEventsController>().Single().OnOfferCreated += _new.Add;
    }

    /// <summary>The next turn has begun and brought its offers.</summary>
    public override void EndTurn(ComputerWar war, int turn)
    {
        war.Get<IAIDiplomacyOffersInfoProvider>().CancelNotValidOffers();
        var queue = war.Get<IAIDiplomacyOffersQueue>();
        var waiting = Enumerable.Range(0, queue.offersCount).Select(queue.GetOfferAt).ToList();
        _made += _new.Count;
        _asked += _new.Count(waiting.Contains);
        _new.Clear();
    }

    public override IEnumerable<WarRow> GetRows() =>
        [new("Scripted alliances that the user is asked for", $"{_asked} of {_made}", "most", _asked * 2 > _made || _made == 0)];
}
