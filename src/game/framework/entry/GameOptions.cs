namespace MapRoom.Framework;

/// <summary>What a start of the game may differ in.</summary>
/// <param name="contentPath">The folder with all assets.</param>
/// <param name="store">What the player has stored.</param>
/// <param name="seed">The same seed gives the same game; null is a new one each time.</param>
/// <param name="language">Chosen for this start; null is the player's own.</param>
/// <param name="battle">Starts with this battle; null is the stored one or the menus.</param>
/// <param name="hasSplash">Whether logos and consent come first.</param>
public sealed record GameOptions(
    string contentPath, Store store, int? seed = null, string? language = null, BattleStart? battle = null, bool hasSplash = true);
