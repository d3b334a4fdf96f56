using MapRoom.Diplomacy;

namespace MapRoom.Economy;

/// <summary>The flags of one relation. When they are too many, the last place holds the button that shows them all.</summary>
public sealed class CountryRelationInfoItem : View
{
    // Setting of the template.
    private CountriesRelations relations = CountriesRelations.Ally;

    private CountryFlagItem[] countriesFlags = null!;
    private Plate moreButton = null!;

    public event Action<CountryFlagItem>? OnFlagClick;
    public event Action<CountriesRelations>? OnMoreButtonClick;

    public void FillWith(ICountryDiplomacyRelationsInfo info)
    {
        var countries = info.GetRelationGroupInfo(relations);
        moreButton.Visible = countries.Count > countriesFlags.Length;
        IReadOnlyList<ICountryShortInfo> shown = moreButton.Visible ? [.. countries.Take(countriesFlags.Length - 1)] : countries;
        countriesFlags.Fill(shown, static (flag, country) => flag.FillWith(country));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var flag in countriesFlags)
            flag.OnNameWanted += clicked => OnFlagClick?.Invoke(clicked);
        moreButton.Click += (_, _) => OnMoreButtonClick?.Invoke(relations);
    }
}
