namespace MapRoom.DiplomacyAi;

public delegate void AnswerDiplomacyOfferDelegate();

/// <summary>A window that the user must answer with yes or no.</summary>
public interface IDiplomacyViewWithOptions : IDisposable
{
    event AnswerDiplomacyOfferDelegate OnOfferAccepted;

    event AnswerDiplomacyOfferDelegate OnOfferRefused;

    /// <summary>For the tip that tells why he cannot accept.</summary>
    void SetDiplomacyPoints(int currentDiplomacyPoints);

    void Close();
}
