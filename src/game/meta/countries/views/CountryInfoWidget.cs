/*
 * Shows a country's details and passes clicks on the key features and the unique ability on as
 * events. FillWithMainInfo sets the page from one info object and relies on OnCreated having built
 * the ability list and the scroll buttons. Update keeps the scroll buttons in step with the
 * content. HideTooltips runs when the page is filled or becomes invisible, when the ability list
 * moves and when a key feature is clicked.
 */
using Myra.Graphics2D.UI;

namespace MapRoom.Meta;

/// <summary>The page of a country: its level, key features and abilities. The battle's page adds to it.</summary>
public class CountryInfoWidget : GuiWidget, ICountryInfoView, IUpdatable
{
    private TextLabel countryName = null!, uniqueAbilityDescription = null!;
    private Flag countryFlag = null!;
    private CountryLevelItem countryLevelItem = null!;
    private KeyFeatureItem[] keyFeaturesItems = null!;
    private Widget uniqieAbilityObject = null!, swapMark = null!, scrollButtons = null!;
    private Plate uniqueAbility = null!, scrollTopButton = null!, scrollBottomButton = null!;
    private Template passiveAbilityLine = null!;
    private Column passiveAbilitiesParent = null!;
    private ScrollArea passiveAbilitiesScroll = null!;
    private ViewList<PassiveAbilityItem> _passiveAbilityItems = null!;
    private ScrollButtons _scrollButtons = null!;

    public event KeyFeatureItemSelectedDelegate? OnKeyFeatureItemSelected;
    public event UniquePassiveAbilityClickedDelegate? OnUniquePassiveClicked;

    protected CountryLevelItem levelItem => countryLevelItem;

    public void Show() => Open();

    public void FillWithMainInfo(ICountryDetailedInfo info)
    {
        countryName.Term = info.countryNameId;
        countryFlag.Sprite = info.countryFlag;
        countryLevelItem.SetUp(info.level, info.currentExperience, info.maxExperience);
        keyFeaturesItems.Fill(info.keyFeaturesIcons, static (item, icon) => item.FillWith(icon));
        UpdateUniquePassiveAbility(info.uniqueAbilityDescription);
        // An empty description means that the country has no unique ability to show, so the whole
        // block disappears.
        uniqieAbilityObject.Visible = info.uniqueAbilityDescription != "";
        // Each line takes its index along so that the backgrounds alternate: indexes 0 and 2 are
        // passed as even, 1 and 3 as not even.
        _passiveAbilityItems.Fill([.. info.passiveAbilitiesInfo.Index()],
            static (PassiveAbilityItem item, (int Index, ICountryPassiveAbilityInfo Info) line) =>
                item.FillWith(line.Info, line.Index % 2 == 0));
        // A newly filled list starts at its top, not where the last one was left.
        _scrollButtons.ScrollToTop();
        HideTooltips();
    }

    public void UpdateUniquePassiveAbility(string uniqueAbilityDescription) =>
        this.uniqueAbilityDescription.Text = uniqueAbilityDescription;

    public void Update(float seconds)
    {
        // Checked on each update, as the list's height can change with its content. A maximum of 0
        // means that all lines fit and there is nothing to scroll.
        scrollButtons.Visible = passiveAbilitiesScroll.ScrollMaximum.Y > 0;
        _scrollButtons.Update();
    }

    /// <summary>
    /// A derived page can override this to hide tooltips of its own. It should call the base too,
    /// or the level hint stays open.
    /// </summary>
    protected virtual void HideTooltips() => countryLevelItem.HideFullInfo();

    /// <summary>The special ability becomes a text to read, and no button.</summary>
    protected void ForbidAbilityChoice()
    {
        uniqueAbility.SetLook("note");
        uniqueAbility.AcceptsKeyboardFocus = swapMark.Visible = false;
        uniqueAbility.Tooltip = null;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // The controls are still null when the object is constructed, so the helpers that wrap
        // them are built here.
        _passiveAbilityItems = new(this, passiveAbilityLine, passiveAbilitiesParent);
        _scrollButtons = new ScrollButtons(passiveAbilitiesScroll, scrollTopButton, scrollBottomButton, StartTween);
        // Each handler captures its own index, so a click reports the feature's position in the
        // array.
        foreach (var (index, item) in keyFeaturesItems.Index())
            item.OnClick += _ => KeyFeatureItemSelected(index);
        uniqueAbility.Click += (_, _) => UniquePassiveAbilityClicked();
        // When the list moves, for example by scrolling, an open hint is closed.
        passiveAbilitiesParent.LocationChanged += (_, _) => HideTooltips();
    }

    protected override void BecameInvisible() => HideTooltips();

    private void UniquePassiveAbilityClicked() => OnUniquePassiveClicked?.Invoke();

    private void KeyFeatureItemSelected(int index)
    {
        HideTooltips();
        OnKeyFeatureItemSelected?.Invoke(index);
    }
}
