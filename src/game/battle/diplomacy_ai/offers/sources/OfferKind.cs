using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

/// <summary>What goes with each of the three relations that can be offered.</summary>
internal readonly record struct OfferKind(DiplomacyAction agreeAction, string logName)
{
    public static OfferKind Of(CountriesRelations relations) => relations switch
    {
        CountriesRelations.Ally => new(DiplomacyAction.AcceptAlliance, "alliance"),
        CountriesRelations.Truce => new(DiplomacyAction.AcceptTruce, "truce"),
        CountriesRelations.Neutral => new(DiplomacyAction.AcceptPeace, "peace"),
        _ => throw new InvalidDataException($"The relation {relations} cannot be offered"),
    };
}
