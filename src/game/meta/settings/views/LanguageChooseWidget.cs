namespace MapRoom.Meta;

public sealed class LanguageChooseWidget : GuiWidget, ILanguageChooseView
{
    private LanguageButton[] languagesButtons = null!;
    private Plate apply = null!;

    public event ApplyLanguageClickDelegate? OnApplyLanguage;

    public void Show(ILanguagesInfo info)
    {
        languagesButtons.Fill(info.languages, (slot, data) => slot.FillWith(data));
        Open();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var button in languagesButtons)
            button.OnClick += Select;
        apply.Click += (_, _) => OnApplyLanguage?.Invoke(languagesButtons.First(static button => button.isSelected).languageCode);
    }

    private void Select(LanguageButton selected) => languagesButtons.SelectOnly(selected);
}
