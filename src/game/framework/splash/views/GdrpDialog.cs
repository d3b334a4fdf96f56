namespace MapRoom.Framework;

public sealed class GdrpDialog : GuiWidget, IGdrpDialog
{
    private string gdrpUrl = "";
    private Plate conditions = null!;
    private Plate accept = null!;
    private GdrpDialogClosedDelegate? _dialogClosedCallback;
    private IUrlOpener _urlOpener = null!;
    private IGuiEngine _guiEngine = null!;

    [Inject]
    public void Construct(IUrlOpener urlOpener, IGuiEngine guiEngine)
    {
        _urlOpener = urlOpener;
        _guiEngine = guiEngine;
    }

    public void Show(GdrpDialogClosedDelegate closedCallback)
    {
        _dialogClosedCallback = closedCallback;
        Open();
    }

    public void ConditionsButtonClicked()
    {
        if (_urlOpener.CanOpenUrl(gdrpUrl))
            _urlOpener.OpenUrl(gdrpUrl);
        else
            _guiEngine.ShowMessageDialog("gdrp/ID_TERMS_PAGE_CANNOT_BE_OPENED", localizeMessage: true);
    }

    public void AcceptedButtonClicked()
    {
        Close();
        var closed = _dialogClosedCallback;
        _dialogClosedCallback = null;
        closed?.Invoke();
        Dispose();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        conditions.Visible = gdrpUrl != ""; // without a page of their own, the terms stand in the window's text
        conditions.Click += (_, _) => ConditionsButtonClicked();
        accept.Click += (_, _) => AcceptedButtonClicked();
    }
}
