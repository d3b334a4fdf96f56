namespace MapRoom.DiplomacyAi;

public delegate void DiplomacyAIOfferCreated(IDiplomacyAIOffer offer);

/// <summary>A source of offers to the user.</summary>
public interface IAIDiplomacyOfferCreateAction
{
    event DiplomacyAIOfferCreated OnOfferCreated;
}
