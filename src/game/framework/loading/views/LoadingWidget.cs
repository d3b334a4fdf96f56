namespace MapRoom.Framework;

public sealed class LoadingWidget : GuiWidget, ILoadingView
{
    private BackFitter image = null!;
    private TextLabel tip = null!;
    private Bar progressBar = null!;
    private Plate area = null!;
    private IDeviceSleepLogic _sleepLogic = null!;

    public event LoadingViewClickedDelegate? OnClick;

    /// <summary>A window may open above it while it still goes.</summary>
    public override bool closesBelowOthers => true;

    public override bool isModal => true;

    [Inject]
    public void Construct(IDeviceSleepLogic sleepLogic) => _sleepLogic = sleepLogic;

    public void Show()
    {
        _sleepLogic.NeverSleep();
        Open();
    }

    public void SetTip(string tipId) => tip.Term = tipId;

    public void LoadSprite(IAssetEntity<Sprite[]> spriteAtlasOp, string spriteName) => StartRoutine(ShowSprite(spriteAtlasOp, spriteName));

    public void Hide()
    {
        _sleepLogic.SleepUsingSystemSettings();
        Close();
    }

    public void ClearProgress() => progressBar.Fraction = 0;

    public void IncreaseProgress(float delta) => progressBar.Fraction += delta;

    protected override void OnCreated()
    {
        base.OnCreated();
        area.Click += (_, _) => OnClick?.Invoke();
    }

    private IEnumerator ShowSprite(IAssetEntity<Sprite[]> spriteAtlasOp, string spriteName)
    {
        yield return spriteAtlasOp;
        image.Name = spriteAtlasOp.Demand().First(sprite => sprite.name == spriteName).Picture;
    }
}
