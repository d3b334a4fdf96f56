using MapRoom.Economy;

namespace MapRoom.Events;

/// <summary>Base of the effects on offers of reinforcements. The offers are chosen once, with the event, and saved by their ids.</summary>
public abstract class ReinforcementsEventEffect(
    IEventEffectInfo effectInfo,
    ReinforcementsEffectParameters parameters,
    IReinforcementsRepository reinforcementsRepository,
    IRandom random,
    ITroopsUnitsFactory troopsUnitsFactory) : BaseEventEffect(effectInfo)
{
    private OrderedDictionary<int, List<IReinforcements>>? _countryReinforcements;

    protected OrderedDictionary<int, List<IReinforcements>> countryReinforcements =>
        _countryReinforcements ??= GenerateReinforcementsLists();

    public override bool IsValid() => countryReinforcements.Count > 0 && countryReinforcements.Values.All(offers => offers.Count > 0);

    public override string GetEffectString()
    {
        var text = base.GetEffectString();
        if (parameters.troopsTypes is { Length: > 0 } types)
            text = text.Fill("[troops_types]", string.Join(", ", types.Select(troopsUnitsFactory.GetLocalizedName)).ToLowerInvariant());
        return parameters.amount is { } amount ? text.Fill("[amount]", amount) : text;
    }

    public override void DoCustomSaveTo(BinaryWriter writer)
    {
        base.DoCustomSaveTo(writer);
        writer.Write(countryReinforcements.Count);
        foreach (var (countryId, offers) in countryReinforcements)
        {
            writer.Write(countryId);
            writer.Write(offers.Count);
            offers.ForEach(offer => writer.Write(offer.id));
        }
    }

    public override void DoCustomRestoreFrom(BinaryReader reader)
    {
        base.DoCustomRestoreFrom(reader);
        _countryReinforcements = [];
        for (var left = reader.ReadCount(2 * sizeof(int)); left > 0; left--)
        {
            var countryId = reader.ReadInt32();
            _countryReinforcements.Add(countryId, ReadOffers(reader, countryId));
        }
    }

    private List<IReinforcements> ReadOffers(BinaryReader reader, int countryId)
    {
        var offers = new List<IReinforcements>();
        for (var left = reader.ReadCount(sizeof(byte)); left > 0; left--)
        {
            var id = reader.ReadString();
            offers.Add(GetOffers(countryId).FirstOrDefault(offer => offer.id == id)
                ?? throw new InvalidDataException($"A saved event acts on the offer '{id}', which country {countryId} does not have"));
        }
        return offers;
    }

    private OrderedDictionary<int, List<IReinforcements>> GenerateReinforcementsLists()
    {
        var lists = new OrderedDictionary<int, List<IReinforcements>>();
        foreach (var player in effectInfo.subject1)
            lists[player.country.id] = GetReinforcementsWithAmountFilter([.. GetOffers(player.country.id).Where(IsConcerned)]);
        return lists;
    }

    private IReadOnlyList<IReinforcements> GetOffers(int countryId) => reinforcementsRepository.GetReinforcementsFor(countryId) ?? [];

    private bool IsConcerned(IReinforcements offer) =>
        (parameters.reinforcementsType == null || parameters.reinforcementsType == offer.type)
        && (parameters.troopsTypes is null or [] || parameters.troopsTypes.Contains(offer.unitsType));

    private List<IReinforcements> GetReinforcementsWithAmountFilter(List<IReinforcements> offers)
    {
        while (offers.Count > 0 && offers.Count > parameters.amount)
            random.TakeOut(offers);
        return offers;
    }
}
