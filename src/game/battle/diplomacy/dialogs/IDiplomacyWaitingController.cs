namespace MapRoom.Diplomacy;

public delegate void ActionResultSoundPlayDelegate(bool success);

public delegate void DiplomacyWaitingFinished();

/// <summary>Lets the user wait for an answer that is already decided.</summary>
public interface IDiplomacyWaitingController
{
    event ActionResultSoundPlayDelegate OnPlayActionResultSound;

    /// <summary>Calls back when the dialog has closed; the callback may show the next one.</summary>
    void Show(DiplomacyAction diplomacyAction, int fromCountryId, int toCountryId, bool accepted, DiplomacyWaitingFinished onFinished);
}
