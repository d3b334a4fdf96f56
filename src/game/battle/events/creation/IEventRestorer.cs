namespace MapRoom.Events;

public interface IEventRestorer
{
    /// <summary>The option of an event that still waits for its answer.</summary>
    const int NoOption = -1;

    /// <summary>Reads an event with the effects of the chosen option, or of both. The indexes name those that were saved, if not all.</summary>
    IEventInfo RestoreEventFrom(BinaryReader reader, int chosenOptionNumber, IReadOnlyList<int>? effectsIndexes);
}
