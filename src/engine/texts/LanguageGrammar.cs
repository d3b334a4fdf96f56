namespace MapRoom.Engine.Texts;

/// <summary>A file of content/grammar: what a language does to the names that are put into its texts.</summary>
/// <param name="rules">Applied to every text after its tags, in this order.</param>
/// <param name="names">The forms of names, by the name as it stands alone.</param>
public sealed record LanguageGrammar(SpellingRule[] rules, Dictionary<string, NameForms> names);
