namespace MapRoom.Profile;

public sealed class ContinueReinstalledGameRequest(
    IRemoteSaves remoteSaves, IContinueGameActionSelector selector, IProfile profile, IStartTutorial startTutorial, Store store)
    : BaseObject, IContinueReinstalledGameRequest
{
    public const string AnsweredKey = "__CRGRC_";

    private bool requestJustPerformed => store.Get(AnsweredKey, false);

    /// <summary>
    /// The cloud folder may be named after weeks of play, and that progress must not be replaced unasked. Neither must a first battle
    /// after a skipped tutorial, which has earned no experience yet.
    /// </summary>
    private bool hasOwnProgress => profile.experience > 0 || profile.userLevel > 1 || startTutorial.completed;

    public void Perform(ContinueReinstalledGameRequestCompetedDelegate completedCallback)
    {
        if (requestJustPerformed || !remoteSaves.available)
            completedCallback();
        else
            selector.Show(startNewGame => Follow(startNewGame, completedCallback));
    }

    private void Follow(bool startNewGame, ContinueReinstalledGameRequestCompetedDelegate completedCallback)
    {
        void Complete()
        {
            selector.Hide();
            completedCallback();
        }

        store.Set(AnsweredKey, true);
        store.Flush();
        if (startNewGame)
            Complete();
        else
            remoteSaves.LoadSave(notifyWhenNoRemoteSave: true, resolveConflict: hasOwnProgress, Complete);
    }
}
