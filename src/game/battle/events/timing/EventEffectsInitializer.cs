namespace MapRoom.Events;

/// <summary>Bonuses and blocks are not saved: a restored event brings them back by starting again with the turns left.</summary>
public sealed class EventEffectsInitializer(
    IEventEffectsController effectController, IInterpreter interpreter, IEventRestorer eventRestorer)
    : BaseObject, IEventEffectsInitializer, IBattleProgressChunk
{
    private const int MinBytesOfEvent = 7 * sizeof(int);

    public string progressChunkId => "effects";

    public IReadOnlyList<IEffectWithTimeParameters> CreateEffects(IEventInfo eventInfo, int optionNumber)
    {
        var effects =
            eventInfo.GetEventEffectsFor(optionNumber).Select(effect => new EffectWithTimeParameters(effect, interpreter)).ToArray();
        effectController.AddActiveEvent(new EventTimeController(eventInfo, effects, optionNumber));
        eventInfo.ClearEffects();
        return effects;
    }

    public byte[] GetInternalProgressChunkState() => effectController.GetInternalState();

    public void RestoreInternalProgressChunkStateFrom(byte[] save)
    {
        var reader = SavedState.Read(save);
        for (var left = reader.ReadCount(MinBytesOfEvent); left > 0; left--)
            RestoreEvent(reader);
    }

    private void RestoreEvent(BinaryReader reader)
    {
        var optionNumber = reader.ReadIndex(count: 2);
        var delayed = reader.ReadCount(sizeof(int));
        var running = reader.ReadCount(sizeof(int));
        var indexes = Enumerable.Range(0, delayed + running).Select(_ => reader.ReadInt32()).ToArray();
        CreateEffects(eventRestorer.RestoreEventFrom(reader, optionNumber, indexes), optionNumber);
    }
}
