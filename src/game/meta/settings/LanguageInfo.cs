namespace MapRoom.Meta;

internal sealed record LanguageInfo(string languageName, bool isChosen, bool isAvailable) : ILanguageInfo;
