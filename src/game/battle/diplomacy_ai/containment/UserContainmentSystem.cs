using MapRoom.Diplomacy;
using MapRoom.Events;

namespace MapRoom.DiplomacyAi;

public sealed class UserContainmentSystem(
    IRandom random, ICountriesRelationsProvider relations, IDiplomacyAICalculator calculator, IPositiveEventsRepository positiveEvents)
    : BaseObject, IUserContainmentSystem
{
    private const string Leaving = "Country left user's alliance";
    private const string War = "Start war to user by neutral country";

    private static readonly MoveLog Measures = new("User containment system");

    public int userCountryId => relations.userCountryId;

    public void DecreaseSympathyForPlayer(bool isDecreased) => calculator.DecreaseSympathyForPlayer(isDecreased);

    public void TryGivePositiveEventsToEnemies()
    {
        Measures.Write("Start giving positive events for user's enemies.");
        foreach (var enemy in relations.GetEnemiesOf(userCountryId))
            if (random.boolean)
                positiveEvents.TryActivateRandomPositiveEvent(enemy);
            else
                Measures.Write(
                    $"Positive event for country {relations.GetCountryName(enemy)} will not be given because random didn't work.");
        Measures.Write("Finish giving positive events for user's enemies.");
    }

    public bool TryCountryLeftUserAlliance()
    {
        if (random.boolean)
            return Measures.Failed($"{Leaving}. Random didn't work.");
        var allies = relations.GetAlliesOf(userCountryId);
        if (allies.Count == 0)
            return Measures.Failed($"{Leaving}. User has no allies.");
        relations.ExitAlliance(Choose(allies, "allies", Leaving));
        return true;
    }

    public bool TryNeutralCountryStartWarToUser()
    {
        if (random.boolean)
            return Measures.Failed($"{War}. Random didn't work.");
        var neutrals = relations.GetCountries(id =>
            relations.OfUserTo(id) is CountriesRelations.Neutral or CountriesRelations.WaitingNeutral);
        if (neutrals.Count == 0)
            return Measures.Failed($"{War}. There are no neutral countries to user.");
        relations.ChangeRelations(Choose(neutrals, "neutral", War), userCountryId, CountriesRelations.Enemy, RelationsQuestions.NoLimit);
        return true;
    }

    public void GivePositiveEventToUser()
    {
        RelationsLog.Write("User help system: Try give positive event for user.");
        positiveEvents.TryActivateRandomPositiveEvent(EventSubject.User);
    }

    private int Choose(List<int> candidates, string kind, string measure)
    {
        var chosen = random.OneOf(candidates);
        Measures.Succeeded(
            $"{measure}. Chosen country - {relations.GetCountryName(chosen)}. All {kind} countries - {relations.GetNames(candidates)}.");
        return chosen;
    }
}
