using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

public abstract class DiplomacyRequestWidget(DiplomacyAction gift, string descriptionTerm) : DiplomacyViewWithOptions, IDiplomacyRequestView
{
    private Picture icon = null!;
    private TextLabel description = null!;

    public void Show(DiplomacyRequestInfo info)
    {
        icon.Name = gift.GetIconName();
        description.Term = descriptionTerm;
        description.SetParameter("COUNTRY", info.requestCountryName);
        acceptText.SetParameter("PRICE", info.price.ToText());
        EnableAcceptOption(info.isAcceptAvailable);
        Open();
    }
}
