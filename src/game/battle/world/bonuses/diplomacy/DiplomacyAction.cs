namespace MapRoom.World;

/// <summary>Kinds of diplomatic action and of answers to offers; prices and bonuses are kept by them.</summary>
public enum DiplomacyAction
{
    StartWar = 0,
    OfferTruce = 1,
    AcceptTruce = 2,
    OfferPeace = 3,
    AcceptPeace = 4,
    OfferAlliance = 5,
    AcceptAlliance = 6,
    LeaveAlliance = 7,
    AlliesAcceptNewMember = 8,
    OfferResources = 9,
    AcceptResources = 10,
    OfferDivisions = 11,
    AcceptDivisions = 12,
    RequestResources = 13,
    RequestDivisions = 14,
    Espionage = 15,
    Attempt = 16,
    Sabotage = 17,
    Propaganda = 18,
    AllyStartWar = 19,
}
