namespace MapRoom.Meta;

public sealed class LanguageChooseWidget : GuiWidget, ILanguageChooseView
{
    private LanguageButton[] languagesButtons = null!;
    private Plate apply = null!, close = null!;

    public event ApplyLanguageClickDelegate? OnApplyLanguage;

    public void Show(ILanguagesInfo info)
    {
        for (var i = 0; i < languagesButtons.Length; i++)
        {
            languagesButtons[i].SetActive(i < info.languages.Count);
            if (i < info.languages.Count)
                languagesButtons[i].FillWith(info.languages[i]);
        }
        Open();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var button in languagesButtons)
            button.OnClick += Select;
        apply.Click += (_, _) => OnApplyLanguage?.Invoke(languagesButtons.First(static button => button.isSelected).languageCode);
        close.Click += (_, _) => Close();
    }

    private void Select(LanguageButton selected)
    {
        foreach (var button in languagesButtons)
            button.SetSelected(button == selected);
    }
}
