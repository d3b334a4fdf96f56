using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

public sealed record DiplomacyAIOffer(CountriesRelations relations, int offerCountryId, int turns) : IDiplomacyAIOffer
{
    public DiplomacyAction agreeAction { get; } = OfferKind.Of(relations).agreeAction;
}
