using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

/// <summary>Puts what waits for the user's answer into words, with the names and prices of the moment.</summary>
public interface IDiplomacyEventWithOptionsInfoCreator
{
    IDiplomacyAIOfferInfo GetInfoFor(IDiplomacyAIOffer offer);

    IDiplomacyAIOfferInfo GetInfoFor(IPendingAllyWarInfo warInfo);
}
