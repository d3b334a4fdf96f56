namespace MapRoom.Meta;

public sealed class CountryButton : TreeElementButton<CountryButton, ICountryInTreeInfo>
{
    private Flag flag = null!;
    private TextLabel countryNameText = null!, stateText = null!;
    private Picture lockObject = null!, unlockedMark = null!, priceMark = null!;
    private int _price;

    public int countryId { get; private set; }
    public string countryNameId => countryNameText.Term ?? "";

    protected override CountryButton self => this;
    protected override bool isSelected => plate.Selected;

    private Plate plate => (Plate)Root;

    public override void FillWith(ICountryInTreeInfo elementInfo)
    {
        countryId = elementInfo.countryId;
        countryNameText.Term = elementInfo.countryNameId;
        flag.Sprite = elementInfo.countryFlag;
        _price = elementInfo.price;
        SetState(elementInfo.state);
    }

    public override void SetState(TreeElementState state)
    {
        base.SetState(state);
        lockObject.Visible = flag.Grey = state == TreeElementState.Locked;
        unlockedMark.Visible = state == TreeElementState.Unlocked;
        priceMark.Visible = state == TreeElementState.Unlockable;
        if (state == TreeElementState.Unlockable)
            stateText.Text = _price.ToText();
        else
            stateText.Term = state == TreeElementState.Unlocked ? "menu/ID_UNLOCKED" : "ui/ID_LOCKED";
        plate.SetLook(state == TreeElementState.Locked ? "cardLocked" : "card");
    }

    public override void Select(bool isSelected) => plate.Selected = isSelected;

    protected override void OnCreated()
    {
        base.OnCreated();
        plate.Click += (_, _) => Click();
    }
}
