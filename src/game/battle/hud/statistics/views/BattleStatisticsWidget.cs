using Microsoft.Xna.Framework;

namespace MapRoom.Hud;

/// <summary>A row for each country. The order that the user has chosen lasts for the battle.</summary>
public sealed class BattleStatisticsWidget : GuiWidget, IBattleStatisticsView
{
    /// <summary>Puts the user's row in the middle, between the rivals above and below it.</summary>
    private const int RowsAboveUser = 4;

    // Set by the template: the height of a row including its gap, in pixels at 100 %.
    private float infoItemHeight = 100;

    private WidgetTab[] headers = null!;
    private ScrollArea scroll = null!;
    private Column itemsContainer = null!;
    private Template row = null!;
    private ViewList<CountryStatisticsItem> _items = null!;
    private IReadOnlyList<ICountryStatisticsInfo> _countriesStatistics = [];
    private SortFilter _sortParameter = SortFilter.Rating;
    private bool _isDescendingSort = true;

    public event StatisticCountryItemClicked? OnCountryItemClicked;
    public event SoundPlayDelegate? OnChangeSortSoundPlay;

    public void Show()
    {
        var rowsAbove = _countriesStatistics.TakeWhile(static country => !country.isUser).Count();
        var hiddenHeight = Math.Max(0, rowsAbove - RowsAboveUser) * infoItemHeight;
        scroll.ScrollPosition = new Point(0, Skin.Current.Lengths.Of((int)hiddenHeight));
        itemsContainer.InvalidateMeasure(); // the next layout pass clamps the scroll position
        Open();
    }

    public void FillWith(IReadOnlyList<ICountryStatisticsInfo> info)
    {
        _countriesStatistics = info.SortedBy(_sortParameter, _isDescendingSort);
        headers.SelectOnly(headers[(int)_sortParameter]);
        _items.Fill(_countriesStatistics, (item, country) =>
        {
            item.FillWith(country);
            item.Highlight(_sortParameter);
        });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _items = new(this, row, itemsContainer, item => item.OnCountryItemClicked += countryId => OnCountryItemClicked?.Invoke(countryId));
        foreach (var column in Enum.GetValues<SortFilter>())
            headers[(int)column].OnClick += _ => SortClick(column);
    }

    private void SortClick(SortFilter column)
    {
        _isDescendingSort = column != _sortParameter || !_isDescendingSort;
        _sortParameter = column;
        FillWith(_countriesStatistics);
        scroll.ScrollToTop();
        OnChangeSortSoundPlay?.Invoke();
    }
}
