using MapRoom.Diplomacy;

namespace MapRoom.Economy;

/// <summary>All flags of one relation, on a plate over the country's figures.</summary>
public sealed class FullCountryRelationInfoItem : View
{
    private CountryFlagItem[] countriesFlags = null!;
    private Picture relationsIcon = null!;
    private Plate closeList = null!;

    public event Action<CountryFlagItem>? OnFlagClick;

    public void FillWith(IReadOnlyList<ICountryShortInfo> countries, CountriesRelations relations)
    {
        countriesFlags.Fill(countries, static (flag, country) => flag.FillWith(country));
        relationsIcon.ShowRelation(relations);
        SetActive(true);
    }

    public void Close() => SetActive(false);

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var flag in countriesFlags)
            flag.OnNameWanted += clicked => OnFlagClick?.Invoke(clicked);
        closeList.Click += (_, _) => Close();
    }
}
