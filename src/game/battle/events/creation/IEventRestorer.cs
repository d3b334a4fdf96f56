namespace MapRoom.Events;

public interface IEventRestorer
{
    /// <summary>The option of an event that still waits for its answer.</summary>
    const int NoOption = -1;

    /// <summary>Reads the effects of the chosen option, or of both; where only some were saved, the indexes name them.</summary>
    IEventInfo RestoreEventFrom(BinaryReader reader, int chosenOptionNumber, IReadOnlyList<int>? effectsIndexes);
}
