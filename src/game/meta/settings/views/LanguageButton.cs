namespace MapRoom.Meta;

public sealed class LanguageButton : PlateView<LanguageButton>
{
    private TextLabel languageName = null!;
    private Picture inactiveState = null!;

    public string languageCode { get; private set; } = "";

    public void FillWith(ILanguageInfo info)
    {
        languageCode = info.languageName;
        languageName.Term = $"common/ID_{languageCode.ToUpperInvariant()}_LANGUAGE_NAME";
        SetSelected(info.isChosen);
        inactiveState.Visible = !info.isAvailable;
        plate.Enabled = info.isAvailable;
    }
}
