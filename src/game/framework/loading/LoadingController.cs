namespace MapRoom.Framework;

/// <summary>Shows another tip and another picture each time, across restarts too.</summary>
public sealed class LoadingController(ILookRandom random, IAssetsContainer assetsContainer, Store store)
    : BaseObject, ILoadingController, IDisposable
{
    private const string LastTipKey = "LAST_LOADING_TIP";
    private const string LastImageKey = "LAST_LOADING_IMAGE";
    private ILoadingView _loadingView = null!;
    private LoadingSpriteParameters[] _spritesParameters = [];
    private string[] _tips = [];
    private int? _nextLoadingImageIndex;
    private IAssetEntity<Template>? _widgetTemplate;
    private IAssetEntity<Sprite[]>? _backSprite;

    /// <summary>From the start of the program to the first regime, and during every later load.</summary>
    public bool isLoading { get; private set; } = true;

    public IEnumerator Initialize(IGuiEngine guiEngine)
    {
        _widgetTemplate = assetsContainer.LoadAssetAsync<Template>("prefabs/ui/widget/loading");
        yield return _widgetTemplate;
        _loadingView = (ILoadingView)guiEngine.RegisterWidget<GuiWidget>(_widgetTemplate.Demand());
        _loadingView.OnClick += ShowNextTip;
        var config = assetsContainer.LoadAssetAsync<LoadingConfig>("configs/loading");
        yield return config;
        _spritesParameters = config.Demand().sprites;
        _tips = config.Demand().tips;
        config.Release();
    }

    public void Show()
    {
        isLoading = true;
        ShowNextTip();
        _loadingView.Show();
        if (_nextLoadingImageIndex is { } shown)
            store.Set(LastImageKey, shown);
    }

    public void Hide()
    {
        _loadingView.Hide();
        isLoading = false;
        PrepareNextImage();
    }

    public void ClearProgress() => _loadingView.ClearProgress();

    public void IncreaseProgress(float delta) => _loadingView.IncreaseProgress(delta);

    public void Dispose()
    {
        _backSprite?.Release();
        _widgetTemplate?.Release();
    }

    private void ShowNextTip()
    {
        var index = ChooseOther(_tips.Length, store.Get(LastTipKey, 0));
        _loadingView.SetTip(_tips[index]);
        store.Set(LastTipKey, index);
    }

    /// <summary>Loads while the game runs, so that the next showing has it at once.</summary>
    private void PrepareNextImage()
    {
        _backSprite?.Release();
        var index = ChooseOther(_spritesParameters.Length, store.Get(LastImageKey, 0));
        _nextLoadingImageIndex = index;
        _backSprite = assetsContainer.LoadAssetAsync<Sprite[]>(_spritesParameters[index].atlasName);
        _loadingView.LoadSprite(_backSprite, _spritesParameters[index].spriteName);
    }

    private int ChooseOther(int total, int last)
    {
        if (total == 1)
            return 0;
        int index;
        do
            index = random.Between(0, total);
        while (index == last);
        return index;
    }
}
