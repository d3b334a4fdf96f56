namespace MapRoom.Hud;

public delegate void StatisticCountryItemClicked(int countryId);

public interface IBattleStatisticsView
{
    event StatisticCountryItemClicked OnCountryItemClicked;

    event SoundPlayDelegate OnChangeSortSoundPlay;

    void Show();

    void FillWith(IReadOnlyList<ICountryStatisticsInfo> info);
}
