namespace MapRoom.Meta;

public interface ICountriesUnlocker
{
    event PlaySoundsDelegate OnClickCountriesUnlockButton;
    event PlaySoundsDelegate OnMapClickButton;
    event PlaySoundsDelegate OnCountryClickButton;
    event PlaySoundsDelegate OnOpenSound;
    event PlaySoundsDelegate OnCountyUnlockSound;

    /// <summary>Opens the first unlocked map. The callback comes just before this screen opens.</summary>
    void Show(Action? OnShown);

    void Show(string mapName, Action? OnShown);
}
