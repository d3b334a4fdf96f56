namespace MapRoom.Hud;

public sealed class BattleStatistics : BaseObject, IBattleStatistics, IDisposable
{
    private readonly IBattleStatisticsModel _model;
    private readonly IFullCountryInfoController _countryInfo;
    private readonly LazyWindow<IBattleStatisticsView> _window;

    public BattleStatistics(IBattleStatisticsModel model, IGuiWidgetLoader widgetLoader, IFullCountryInfoController countryInfo)
    {
        (_model, _countryInfo) = (model, countryInfo);
        _window = new(widgetLoader, "prefab/ui/widget/statistics", Connect);
    }

    public event SoundPlayDelegate? OnOpenWidgetSoundPlay;
    public event SoundPlayDelegate? OnChangeSortSoundPlay;
    public event SoundPlayDelegate? OnCountryFlagClickedSoundPlay;

    public void Show() => _window.Use(view =>
    {
        view.FillWith(_model.GetCountryStatistics());
        view.Show();
        OnOpenWidgetSoundPlay?.Invoke();
    });

    public void Dispose() => _window.Dispose();

    private void Connect(IBattleStatisticsView view)
    {
        view.OnChangeSortSoundPlay += () => OnChangeSortSoundPlay?.Invoke();
        view.OnCountryItemClicked += _ => OnCountryFlagClickedSoundPlay?.Invoke();
        view.OnCountryItemClicked += _countryInfo.Show;
    }
}
