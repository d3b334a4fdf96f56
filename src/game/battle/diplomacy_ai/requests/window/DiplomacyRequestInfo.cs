namespace MapRoom.DiplomacyAi;

/// <summary>The price is in diplomacy points.</summary>
public sealed record DiplomacyRequestInfo(string requestCountryName, int price, bool isAcceptAvailable);
