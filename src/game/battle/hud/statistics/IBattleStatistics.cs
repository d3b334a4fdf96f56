namespace MapRoom.Hud;

/// <summary>The table of all countries that are still in the battle.</summary>
public interface IBattleStatistics
{
    event SoundPlayDelegate OnOpenWidgetSoundPlay;

    event SoundPlayDelegate OnChangeSortSoundPlay;

    event SoundPlayDelegate OnCountryFlagClickedSoundPlay;

    void Show();
}
