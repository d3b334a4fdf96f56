namespace MapRoom.Economy;

public sealed class CountryFlagItem : PlateView<CountryFlagItem>
{
    private Flag flag = null!;

    /// <summary>The flag was clicked or pointed at.</summary>
    public event Action<CountryFlagItem>? OnNameWanted;

    public string countryNameId { get; private set; } = "";

    public void FillWith(ICountryShortInfo info)
    {
        flag.Sprite = info.countryFlag;
        countryNameId = info.countryNameId;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        OnClick += _ => OnNameWanted?.Invoke(this);
        plate.MouseEntered += (_, _) => Pointed();
    }

    private void Pointed()
    {
        if (DisplayGroup.AllowsInput(plate))
            OnNameWanted?.Invoke(this);
    }
}
