namespace MapRoom.Framework;

/// <summary>What a start of the game may differ in.</summary>
/// <param name="contentPath">The folder with all assets.</param>
/// <param name="store">What the player has stored.</param>
/// <param name="seed">The same seed gives the same game; null is a new one each time.</param>
/// <param name="language">Chosen for this start; null is the player's own.</param>
public sealed record GameOptions(string contentPath, Store store, int? seed = null, string? language = null);
