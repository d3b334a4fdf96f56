/*
 * Shows one country as a button with its flag and name, greyed and marked with a lock while the
 * country is closed.
 */
namespace MapRoom.Meta;

public sealed class CountryMissionButton : PlateView<CountryMissionButton>
{
    private Flag countryFlagImage = null!;
    private Picture lockedObject = null!;
    private TextLabel countryName = null!;

    public int countryId { get; private set; }
    /// <summary>
    /// Read from the lock picture itself, so FillWith must run before a click is judged.
    /// </summary>
    public bool isLocked => lockedObject.Visible;

    public void FillWith(ICountryMissionUIInfo info)
    {
        countryId = info.countryId;
        countryName.Term = info.countryNameId;
        countryName.Tone = info.isLocked ? Tone.Second : Tone.Main;
        countryFlagImage.Grey = info.isLocked;
        countryFlagImage.Sprite = info.countryFlag;
        lockedObject.Visible = info.isLocked;
    }
}
