using MapRoom.Diplomacy;
using MapRoom.Events;

namespace MapRoom.DiplomacyAi;

public sealed class GegemonContainmentSystem(
    ICountriesRelationsProvider relations, IDiplomacyAICalculator calculator, IPositiveEventsRepository positiveEvents)
    : BaseObject, IGegemonContainmentSystem
{
    internal static readonly MoveLog Measures = new("Hegemon containment system");

    public int userCountryId => relations.userCountryId;

    private string hegemonName => GetCountryName(calculator.gegemonId);

    public string GetCountryName(int countryId) => relations.GetCountryName(countryId);

    public void CountryWithMaxRatingLeftGegemonAlliance()
    {
        var allies = relations.GetAlliesOf(calculator.gegemonId).FindAll(ally => ally != userCountryId);
        if (allies.Count == 0)
        {
            Measures.Write($"There is no countries in hegemon's {hegemonName} alliance that can leave it.");
            return;
        }
        var strongest = allies.MaxBy(calculator.GetRatingFor);
        Measures.Write($"Country with max rating {GetCountryName(strongest)} left hegemon's {hegemonName} alliance.");
        relations.ExitAlliance(strongest);
    }

    public void GivePositiveEventsToGegemonEnemies()
    {
        Measures.Write($"Start giving positive events for hegemon's {hegemonName} enemies.");
        foreach (var enemy in relations.GetEnemiesOf(calculator.gegemonId))
            if (enemy != userCountryId)
                positiveEvents.TryActivateRandomPositiveEvent(enemy);
        Measures.Write("Finish giving positive events for hegemon's enemies.");
    }
}
