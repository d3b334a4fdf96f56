namespace MapRoom.Engine.Texts;

/// <summary>What a verb has to know of its subject, in the order in which a text lists the verb's forms.</summary>
public enum Gender
{
    Masculine,
    Feminine,
    Plural,
}
