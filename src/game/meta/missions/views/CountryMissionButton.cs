namespace MapRoom.Meta;

public sealed class CountryMissionButton : View
{
    private Flag countryFlagImage = null!;
    private Picture lockedObject = null!;

    public event Action<CountryMissionButton>? OnClick;

    public int countryId { get; private set; }
    public bool isLocked => lockedObject.Visible;
    public bool isSelected => plate.Selected;

    private Plate plate => (Plate)Root;

    public void FillWith(ICountryMissionUIInfo info)
    {
        countryId = info.countryId;
        countryFlagImage.Grey = info.isLocked;
        countryFlagImage.Sprite = info.countryFlag;
        lockedObject.Visible = info.isLocked;
    }

    public void SetSelected(bool isSelected) => plate.Selected = isSelected;

    protected override void OnCreated()
    {
        base.OnCreated();
        plate.Click += (_, _) => OnClick?.Invoke(this);
    }
}
