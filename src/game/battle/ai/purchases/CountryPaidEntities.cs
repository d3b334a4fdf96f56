namespace MapRoom.Ai;

/// <summary>In the order of their importance: "R:" and an offer, "S:" and a research tree, or several in brackets.</summary>
public sealed record CountryPaidEntities(int countryId, string[] entities);
