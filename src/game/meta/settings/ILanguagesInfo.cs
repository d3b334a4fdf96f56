namespace MapRoom.Meta;

public interface ILanguagesInfo
{
    IReadOnlyList<ILanguageInfo> languages { get; }
}
