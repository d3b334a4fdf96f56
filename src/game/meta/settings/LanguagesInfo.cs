namespace MapRoom.Meta;

internal sealed record LanguagesInfo(IReadOnlyList<ILanguageInfo> languages) : ILanguagesInfo;
