using MapRoom.Diplomacy;
using MapRoom.Hud;
using MapRoom.Meta;
using Myra.Graphics2D.UI;

namespace MapRoom.Economy;

/// <summary>A country's page with its figures and its relations in this battle.</summary>
public sealed class FullCountryInfoView : CountryInfoWidget, IFullCountryInfoView
{
    private CountryStatisticsItem countryStatistic = null!;
    private Widget hint = null!;
    private TextLabel hintCountryName = null!;
    private CountryRelationInfoItem[] relationItems = null!;
    private FullCountryRelationInfoItem fullRelationItem = null!;
    private ICountryDiplomacyRelationsInfo _diplomacyRelationsInfo = null!;
    private PassingHint _hint = null!;

    public void FillWithStatisticsInfo(ICountryStatisticsInfo info) => countryStatistic.FillWith(info);

    public void FillWithDiplomacyInfo(ICountryDiplomacyRelationsInfo info)
    {
        _diplomacyRelationsInfo = info;
        foreach (var item in relationItems)
            item.FillWith(info);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ForbidAbilityChoice();
        _hint = new PassingHint(hint, StartRoutine);
        foreach (var item in relationItems)
        {
            item.OnMoreButtonClick += OpenFullRelationsItem;
            item.OnFlagClick += ShowHint;
        }
        fullRelationItem.OnFlagClick += ShowHint;
        levelItem.OnClick += HideDiplomacyTooltips;
    }

    protected override void HideTooltips()
    {
        base.HideTooltips();
        HideDiplomacyTooltips();
    }

    private void HideDiplomacyTooltips()
    {
        _hint.Hide();
        fullRelationItem.Close();
    }

    private void OpenFullRelationsItem(CountriesRelations relations)
    {
        HideTooltips();
        fullRelationItem.FillWith(_diplomacyRelationsInfo.GetRelationGroupInfo(relations), relations);
    }

    private void ShowHint(CountryFlagItem flagItem)
    {
        levelItem.HideFullInfo();
        hintCountryName.Term = flagItem.countryNameId;
        _hint.Show();
        hint.PlaceAbove(flagItem.Root);
    }
}
