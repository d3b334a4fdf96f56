namespace MapRoom.Framework;

/// <summary>What the player sees before the game starts: logos and, until it is given, the request for consent.</summary>
public abstract class SplashScreen(SplashSettings settings) : BaseBehaviour
{
    public const string GDPR_ACCEPTED_KEY = "GAME_GDRP_ACCEPTED";
    private const string DialogAddress = "prefabs/ui/widget/gdrp";
    private IGuiEngine _guiEngine = null!;
    private IAssetsContainer _assetsContainer = null!;
    private Store _store = null!;
    private SplashImage _gdrpBackImageContainer = null!;

    public abstract event SplashScreenCompletedDelegate OnCompleted;

    [Inject]
    public void Construct(
        IGuiEngine guiEngine, IAssetsContainer assetsContainer, Store store, Screen screen, ContentFolder content, TextBook texts)
    {
        _guiEngine = guiEngine;
        _assetsContainer = assetsContainer;
        _store = store;
        _gdrpBackImageContainer = new SplashImage(screen, content, texts);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        if (!settings.showGdrpAtFirstLaunch || _store.Get(GDPR_ACCEPTED_KEY, 0) != 0)
            ShowDefaultSplashLogic();
        else
            PrepareForGdrp(() =>
            {
                _gdrpBackImageContainer.Show(settings.gdrpBackImage);
                StartRoutine(AskForConsent());
            });
    }

    protected override void OnDestroyed()
    {
        _gdrpBackImageContainer.Hide();
        base.OnDestroyed();
    }

    protected abstract void PrepareForGdrp(Action completedCallback);

    protected abstract void ShowPostGdrpLogic();

    protected abstract void ShowDefaultSplashLogic();

    private IEnumerator AskForConsent()
    {
        var startTime = Node.Stage.Time;
        var template = _assetsContainer.LoadAssetAsync<Template>(DialogAddress);
        yield return template;
        var dialog = (IGdrpDialog)_guiEngine.RegisterWidget<GuiWidget>(template.Demand());
        yield return new Seconds(settings.logoDurationBeforeGdrp - (Node.Stage.Time - startTime));
        dialog.Show(() =>
        {
            _store.Set(GDPR_ACCEPTED_KEY, 1);
            _gdrpBackImageContainer.Hide();
            template.Release();
            ShowPostGdrpLogic();
        });
    }
}
