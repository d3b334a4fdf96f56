/*
 * Shows the credits with the game version and a row of site buttons. OnCreated builds the button
 * list, so it has to run before FillWith. A click on a button leaves the view as an event with
 * that button's link.
 */
namespace MapRoom.Meta;

public sealed class BetaInfoView : GuiWidget, IBetaInfoView
{
    private TextLabel credits = null!;
    private Row socialMediaParent = null!;
    private Template socialMediaButton = null!;
    private ViewList<SocialMediaButton> _buttons = null!;

    public event SocialMediaClickDelegate? OnSocialMediaButtonClick;

    public void FillWith(IReadOnlyList<ISocialMediaButtonInfo> socialMediaButtons)
    {
        _buttons.Fill(socialMediaButtons, (button, info) => button.FillWith(info));
        // Without buttons the whole row is hidden.
        socialMediaParent.Visible = socialMediaButtons.Count > 0;
    }

    public void Show() => Open();

    protected override void OnCreated()
    {
        base.OnCreated();
        credits.SetParameter("PARAM0", GameVersion.text);
        _buttons = new(this, socialMediaButton, socialMediaParent, button => button.OnClick += SocialMediaButtonClick);
    }

    private void SocialMediaButtonClick(SocialMediaButton button) => OnSocialMediaButtonClick?.Invoke(button.link);
}
