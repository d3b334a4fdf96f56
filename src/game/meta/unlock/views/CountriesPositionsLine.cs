namespace MapRoom.Meta;

/// <summary>One row of a map's countries.</summary>
public sealed class CountriesPositionsLine : TreeLine<ICountryInTreeInfo, CountryButton>
{
    public override float Size => Skin.Current.Lengths.Back(Root.Height!.Value);

    public override void SetPosition(int position) =>
        Root.Top = Skin.Current.Lengths.Of(CountriesUnlockWidget.IndentFromTop + (int)Size * position);

    public string GetCountryNameId(int column) => GetButtonElement(column).countryNameId;
}
