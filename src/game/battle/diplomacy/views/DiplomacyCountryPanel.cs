using Myra.Graphics2D.UI;

namespace MapRoom.Diplomacy;

/// <summary>A row of the diplomacy window: a country, its alliance and what it is to the user.</summary>
public sealed class DiplomacyCountryPanel : PlateView<DiplomacyCountryPanel>
{
    private Flag flagImage = null!;
    private TextLabel countryName = null!, turnsCount = null!;
    private Picture relationsIcon = null!;
    private RomanNumberLabel allianceIndex = null!;
    private Widget turnsObj = null!, allianceObj = null!;

    public IDiplomacyCountryInfo country { get; private set; } = null!;

    public void FillWith(IDiplomacyCountryInfo info)
    {
        country = info;
        flagImage.Sprite = info.countryFlag;
        countryName.Text = info.countryName;
        relationsIcon.ShowRelation(info.relations);
        turnsObj.Visible = info.relations == CountriesRelations.Truce;
        turnsCount.Text = info.turns.ToText();
        allianceObj.Visible = info.allianceIndex != Alliance.LoneIndex;
        allianceIndex.SetValue(info.allianceIndex);
    }
}
