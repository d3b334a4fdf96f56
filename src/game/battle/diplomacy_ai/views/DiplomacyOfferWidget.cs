using MapRoom.Diplomacy;

namespace MapRoom.DiplomacyAi;

public sealed class DiplomacyOfferWidget : DiplomacyViewWithOptions, IDiplomacyOfferView
{
    private Picture icon = null!;
    private TextLabel header = null!, description = null!, refuseButtonText = null!;
    private Plate previousButton = null!, nextButton = null!;

    public event SwichDiplomacyOfferDelegate? OnPreviousButtonClicked;
    public event SwichDiplomacyOfferDelegate? OnNextButtonClicked;

    public void Show() => Open();

    public void ShowPreviousButton(bool show) => previousButton.Visible = show;

    public void ShowNextButton(bool show) => nextButton.Visible = show;

    public void FillWith(IDiplomacyAIOfferInfo info)
    {
        header.Term = info.headerId;
        icon.Name = GetSign(info.diplomacyAction).GetIconName();
        description.Text = info.description;
        acceptText.Text = info.acceptText;
        refuseButtonText.Term = info.refuseTextId;
        if (info.diplomacyAction == DiplomacyAction.AllyStartWar)
            EnableAcceptOption(info.isAcceptAvailable, "diplomacy/ID_READINESS_TIP");
        else
            EnableAcceptOption(info.isAcceptAvailable);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        previousButton.Click += (_, _) => OnPreviousButtonClicked?.Invoke();
        nextButton.Click += (_, _) => OnNextButtonClicked?.Invoke();
    }

    /// <summary>An offer bears the icon of the user's own action of the same kind.</summary>
    private static DiplomacyAction GetSign(DiplomacyAction answer) => answer switch
    {
        DiplomacyAction.AcceptAlliance => DiplomacyAction.OfferAlliance,
        DiplomacyAction.AcceptTruce => DiplomacyAction.OfferTruce,
        DiplomacyAction.AcceptPeace => DiplomacyAction.OfferPeace,
        _ => DiplomacyAction.StartWar,
    };
}
