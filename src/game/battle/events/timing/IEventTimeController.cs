namespace MapRoom.Events;

public delegate void EventFinishedWithTimeDelegate(IEventTimeController eventTimeController, bool shouldRepeat);

public delegate void NotifyAboutEffectDelegate(string headerId, string message);

/// <summary>The clock of one applied event.</summary>
public interface IEventTimeController
{
    /// <summary>No effect waits or runs any more.</summary>
    event EventFinishedWithTimeDelegate OnFinished;

    /// <summary>Only for the user's events.</summary>
    event NotifyAboutEffectDelegate OnNotifyAboutDelayedEffect;

    IEventInfo eventInfo { get; }

    /// <summary>One turn passes.</summary>
    void Perform();

    void TryFinish();

    void DoCustomSaveTo(BinaryWriter writer);
}
