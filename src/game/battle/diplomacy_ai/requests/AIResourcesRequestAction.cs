using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

public sealed class AIResourcesRequestAction(ICountriesRelationsProvider relations, IDiplomacyAICalculator aiCalculator)
    : AIRequestAction("resources", relations, aiCalculator), IAIResourcesRequestAction
{
    protected override bool Asks(int allyId) => calculator.CalculateAcceptionFor(allyId, DiplomacyAction.AcceptResources);
}
