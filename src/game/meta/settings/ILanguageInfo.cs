namespace MapRoom.Meta;

public interface ILanguageInfo
{
    /// <summary>The language's code.</summary>
    string languageName { get; }
    bool isChosen { get; }
    bool isAvailable { get; }
}
