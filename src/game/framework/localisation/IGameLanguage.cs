namespace MapRoom.Framework;

public interface IGameLanguage
{
    string currentLanguageCode { get; }

    void SetLanguage(string languageCode);
}
