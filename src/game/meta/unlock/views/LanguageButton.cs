namespace MapRoom.Meta;

public sealed class LanguageButton : View
{
    private TextLabel languageName = null!;
    private Picture inactiveState = null!;

    public event Action<LanguageButton>? OnClick;

    public string languageCode { get; private set; } = "";

    public bool isSelected => plate.Selected;

    private Plate plate => (Plate)Root;

    public void FillWith(ILanguageInfo info)
    {
        languageCode = info.languageName;
        languageName.Term = $"common/ID_{languageCode.ToUpperInvariant()}_LANGUAGE_NAME";
        SetSelected(info.isChosen);
        inactiveState.Visible = !info.isAvailable;
        plate.Enabled = info.isAvailable;
    }

    public void SetSelected(bool isSelected) => plate.Selected = isSelected;

    protected override void OnCreated()
    {
        base.OnCreated();
        plate.Click += (_, _) => OnClick?.Invoke(this);
    }
}
