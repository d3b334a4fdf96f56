namespace MapRoom.DiplomacyAi;

/// <summary>One page of the offers window. The ids are terms; the other texts are ready to show.</summary>
public interface IDiplomacyAIOfferInfo
{
    string headerId { get; }

    string description { get; }

    string acceptText { get; }

    string refuseTextId { get; }

    bool isAcceptAvailable { get; }

    DiplomacyAction diplomacyAction { get; }
}
