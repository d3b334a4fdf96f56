namespace MapRoom.Meta;

/// <summary>One row of a map's countries.</summary>
public sealed class CountriesPositionsLine : TreeLine<ICountryInTreeInfo, CountryButton>
{
    public override float size => Skin.Current.Lengths.Back(Root.Height!.Value);

    public override void SetPosition(int position) =>
        Root.Top = Skin.Current.Lengths.Of(CountriesUnlockWidget.IndentFromTop + (int)size * position);

    public string GetCountryNameId(int column) => GetButtonElement(column).countryNameId;
}
