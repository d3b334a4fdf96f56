using MapRoom.Diplomacy;
using Myra.Graphics2D.UI;

namespace MapRoom.Hud;

/// <summary>The figures of one country, in the statistics and on its page.</summary>
public sealed class CountryStatisticsItem : View
{
    // Set by the template.
    private bool hasName = true;

    private Row country = null!;
    private Plate flagButton = null!;
    private Flag countryFlag = null!;
    private TextLabel countryName = null!, countryRankLabel = null!, incomeLabel = null!, scienceLabel = null!, militaryPowerLabel = null!;
    private TextLabel ratingLabel = null!, countryReadiness = null!;
    private RomanNumberLabel countryAlly = null!;
    private Picture userCountryRelations = null!;
    private Widget[] selections = null!;
    private int _countryId;

    public event StatisticCountryItemClicked? OnCountryItemClicked;

    public void FillWith(ICountryStatisticsInfo info)
    {
        _countryId = info.countryId;
        countryFlag.Sprite = info.guiFlag;
        countryName.Term = info.countryNameId;
        ShowRank(info.rank);
        countryAlly.Parent.Visible = info.allyIndex >= 0;
        countryAlly.SetValue(info.allyIndex);
        userCountryRelations.ShowRelation(info.withUserCountryRelations);
        incomeLabel.Text = info.ValueOf(SortFilter.Income).ToText();
        scienceLabel.Text = info.ValueOf(SortFilter.Science).ToText();
        militaryPowerLabel.Text = info.ValueOf(SortFilter.Power).ToText();
        ratingLabel.Text = info.ValueOf(SortFilter.Rating).ToText();
        countryReadiness.Text = info.countryReadiness.ToWholePercent().ToText() + "%";
    }

    public void Highlight(SortFilter column)
    {
        for (var i = 0; i < selections.Length; i++)
            selections[i].Visible = i == (int)column;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        country.Visible = hasName;
        flagButton.Click += (_, _) => OnCountryItemClicked?.Invoke(_countryId);
    }

    private void ShowRank(PlayerRankType rank)
    {
        countryRankLabel.Tone = rank == PlayerRankType.Common ? Tone.Second : Tone.Gold;
        countryRankLabel.Text = "-";
        countryRankLabel.Term = rank switch
        {
            PlayerRankType.GreatCountry => "common/ID_GREAT_COUNTRY",
            PlayerRankType.SubGegemon => "common/ID_SUB_HEGEMON",
            PlayerRankType.Gegemon => "common/ID_HEGEMON",
            _ => null,
        };
    }
}
