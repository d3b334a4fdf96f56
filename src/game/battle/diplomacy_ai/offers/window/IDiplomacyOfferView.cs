namespace MapRoom.DiplomacyAi;

public delegate void SwichDiplomacyOfferDelegate();

public interface IDiplomacyOfferView : IDiplomacyViewWithOptions
{
    event SwichDiplomacyOfferDelegate OnPreviousButtonClicked;

    event SwichDiplomacyOfferDelegate OnNextButtonClicked;

    void ShowPreviousButton(bool show);

    void ShowNextButton(bool show);

    void FillWith(IDiplomacyAIOfferInfo info);

    void Show();
}
