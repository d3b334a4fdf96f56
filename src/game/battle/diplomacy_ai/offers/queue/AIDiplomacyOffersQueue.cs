using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

public sealed class AIDiplomacyOffersQueue : BaseObject, IAIDiplomacyOffersQueue
{
    private const int MinBytesOfOffer = 2 * sizeof(int);

    private readonly List<IDiplomacyAIOffer> _offers = [];
    private readonly ICountriesRelationsProvider _relations;

    public AIDiplomacyOffersQueue(ICountriesRelationsProvider relations, IReadOnlyList<IAIDiplomacyOfferCreateAction> sources)
    {
        _relations = relations;
        if (relations.isDiplomacyActive)
            foreach (var source in sources)
                source.OnOfferCreated += Add;
    }

    public event DiplomacyOfferResponded? OnOfferResponded;

    public int offersCount => _offers.Count;

    public IDiplomacyAIOffer GetOfferAt(int index) => _offers[index];

    public void SetResponseReceived(IDiplomacyAIOffer offer)
    {
        _offers.Remove(offer);
        OnOfferResponded?.Invoke();
    }

    public void SaveInternalStateTo(BinaryWriter writer)
    {
        writer.Write(_offers.Count);
        foreach (var offer in _offers)
        {
            writer.Write((int)offer.relations);
            writer.Write(offer.offerCountryId);
            if (offer.relations == CountriesRelations.Truce)
                writer.Write(offer.turns);
        }
    }

    public void RestoreInternalStateFrom(BinaryReader reader)
    {
        _offers.Clear();
        for (var left = reader.ReadCount(MinBytesOfOffer); left > 0; left--)
        {
            var offered = reader.ReadEnum<CountriesRelations>();
            Add(new DiplomacyAIOffer(offered, reader.ReadCountryId(_relations),
                offered == CountriesRelations.Truce ? reader.ReadInt32() : 0));
        }
    }

    private void Add(IDiplomacyAIOffer offer)
    {
        if (!_offers.Exists(queued => queued.offerCountryId == offer.offerCountryId))
            _offers.Add(offer);
    }
}
