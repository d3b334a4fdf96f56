/*
 * Fills the level-up window with the flag, name, new level and ability text, and opens it last, so
 * that it appears with its contents in place.
 */
namespace MapRoom.Meta;

public sealed class CountryLevelUpConfirmationWidget : GuiWidget, ICountryLevelUpConfirmationView
{
    private Flag flag = null!;
    private TextLabel countryName = null!, abilityDescription = null!;
    private RomanNumberLabel levelLabel = null!;

    public void FillWith(ICountryLevelUpInfo info)
    {
        flag.Sprite = info.countryFlag;
        countryName.Text = info.countryName;
        levelLabel.SetValue(info.level);
        abilityDescription.Text = info.abilityDescription;
        Open();
    }
}
