namespace MapRoom.Events;

public sealed class EventRestorer(
    ICommonEventsRepository eventsRepository, IEventEffectsCreator effectsCreator, IPlayersRepository playersRepository,
    IInterpreter interpreter)
    : BaseObject, IEventRestorer
{
    public IEventInfo RestoreEventFrom(BinaryReader reader, int chosenOptionNumber, IReadOnlyList<int>? effectsIndexes)
    {
        var info = eventsRepository.GetEventInfo(reader.ReadString());
        var mainCountryId = reader.ReadInt32();
        var repeat = reader.ReadInt32();
        var subject1 = ReadSubject(reader);
        var subject2 = ReadSubject(reader);
        var saved1 = chosenOptionNumber == 1 ? [] : Select(info.effectsForOption1, effectsIndexes);
        var saved2 = chosenOptionNumber == 0 ? [] : Select(info.effectsForOption2, effectsIndexes);
        var effects1 = ReadEffects(reader, saved1, subject1, subject2);
        var effects2 = ReadEffects(reader, saved2, subject1, subject2);
        return new EventInfo(info, subject1.countries, subject2.countries, effects1, effects2)
        {
            mainCountryId = mainCountryId,
            repeat = repeat,
        };
    }

    private static IEnumerable<EffectParameters> Select(IReadOnlyList<EffectParameters> effects, IReadOnlyList<int>? indexes) =>
        indexes?.Select(index => effects.FirstOrDefault(effect => effect.index == index)
            ?? throw new InvalidDataException($"A saved event has the effect {index}, which its option does not have")) ?? effects;

    private EventSubject ReadSubject(BinaryReader reader) =>
        new(Array.ConvertAll(reader.ReadNumbers(), ReadCountry), interpreter.Translate(EventSubject.OurNameTerm));

    private IPlayer ReadCountry(int countryId) => playersRepository.GetPlayerByCountryId(countryId)
        ?? throw new InvalidDataException($"A saved event speaks of country {countryId}, which is not in the battle");

    private IReadOnlyList<IEventEffect> ReadEffects(
        BinaryReader reader, IEnumerable<EffectParameters> parameters, EventSubject subject1, EventSubject subject2)
    {
        var effects = effectsCreator.CreateEffects(parameters, subject1, subject2, withGeneratedParameters: false);
        foreach (var effect in effects)
            effect.DoCustomRestoreFrom(reader);
        return effects;
    }
}
