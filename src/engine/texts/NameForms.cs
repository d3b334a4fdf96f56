namespace MapRoom.Engine.Texts;

/// <summary>How a name changes inside a sentence: its cases, or its form with an article.</summary>
public sealed record NameForms(Dictionary<string, string> forms, Gender gender = Gender.Masculine);
