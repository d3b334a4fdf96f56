/*
 * The contract of the credits window: it is filled with link buttons, shown, and reports the
 * clicked link.
 */
namespace MapRoom.Meta;

public delegate void SocialMediaClickDelegate(string link);

public interface IBetaInfoView : IDisposable
{
    event SocialMediaClickDelegate OnSocialMediaButtonClick;

    void FillWith(IReadOnlyList<ISocialMediaButtonInfo> socialMediaButtons);

    void Show();
}
