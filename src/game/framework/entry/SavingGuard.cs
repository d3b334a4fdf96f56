namespace MapRoom.Framework;

/// <summary>
/// Tells the player when saving fails: once, and again only after a save has succeeded in between. Also tells, at the start, when the
/// earlier progress could not be read.
/// </summary>
public sealed class SavingGuard(
    Store store, IBattleProgressStorage battleProgress, IGuiEngine guiEngine, LoadingController loading) : IUpdatable
{
    private string? _lostIn = store.LostIn;
    private bool _isTold;

    public void Update(float seconds)
    {
        if (loading.isLoading)
            return;
        if (_lostIn != null)
            Tell("common/ID_PROGRESS_UNREADABLE", _lostIn);
        _lostIn = null;
        var problem = battleProgress.savingProblem;
        if (problem != null && !_isTold)
            Tell("common/ID_CANNOT_SAVE", problem);
        _isTold = problem != null;
    }

    private void Tell(string term, string parameter) =>
        guiEngine.ShowMessageDialog(term, localizeMessage: true, closedCallback: null, parameter);
}
