namespace MapRoom.DiplomacyAi;

public delegate void DiplomacyAIOfferShown(IDiplomacyAIOfferInfo diplomacyOfferInfo);

public delegate void DiplomacyOfferSwitched();

public delegate void DiplomacyAIOfferClosed();

/// <summary>The offers window. It stays open until everything is answered.</summary>
public interface IDiplomacyAIOfferController
{
    event DiplomacyAIOfferShown OnShown;

    event DiplomacyOfferSwitched OnOfferSwitched;

    /// <summary>Also when nothing valid was there to show.</summary>
    event DiplomacyAIOfferClosed OnClosed;

    void Show(DiplomacyAIOfferClosed? closedCallback);
}
