namespace MapRoom.Framework;

/// <summary>Tells the player when saving fails: once, and again only after a save has succeeded in between.</summary>
public sealed class SavingGuard(Store store, IGuiEngine guiEngine, LoadingController loading) : IUpdatable
{
    private bool _isTold;

    public void Update(float seconds)
    {
        if (loading.isLoading)
            return;
        var problem = store.Problem;
        if (problem != null && !_isTold)
            guiEngine.ShowMessageDialog("common/ID_CANNOT_SAVE", localizeMessage: true, closedCallback: null, problem);
        _isTold = problem != null;
    }
}
