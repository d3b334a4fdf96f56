namespace MapRoom.Engine.Texts;

/// <summary>
/// What neighbouring words do to each other, which no form of a single name can tell: «с» becomes «со» before «Швецией», and a name
/// that is no proper one begins with a small letter within a sentence.
/// </summary>
/// <param name="find">A regular expression. Formatting tags may stand between the words.</param>
/// <param name="put">The replacement; without one, what was found is written small.</param>
public sealed record SpellingRule(string find, string? put = null);
