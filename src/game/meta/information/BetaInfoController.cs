/*
 * Adds the message button to the main menu and opens the credits window when it is clicked.
 * LoadData brings in the button, then turns the configured pages into _socialMediaButtons, which
 * Connect hands to the view. A clicked link goes to the URL opener, or a message dialog says that
 * it cannot be opened.
 */
namespace MapRoom.Meta;

/// <summary>The main menu's message button and its window with the credits and their links.</summary>
public sealed class BetaInfoController : AsyncDataInitializer<IAssetsContainer, IMainMenu>, IDisposable
{
    /// <summary>Just above the menu's background picture.</summary>
    private const int ButtonSiblingIndex = 1;

    private readonly IGuiEngine _guiEngine;
    private readonly IUrlOpener _urlOpener;
    private readonly LazyWindow<IBetaInfoView> _window;
    /// <summary>
    /// Empty until LoadData has run to its end; a view connected before that is filled without
    /// links.
    /// </summary>
    private ISocialMediaButtonInfo[] _socialMediaButtons = [];

    public BetaInfoController(IGuiWidgetLoader guiWidgetLoader, IGuiEngine guiEngine, IUrlOpener urlOpener)
    {
        (_guiEngine, _urlOpener) = (guiEngine, urlOpener);
        _window = new LazyWindow<IBetaInfoView>(guiWidgetLoader, "prefabs/ui/widget/beta_info", Connect);
    }

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, IMainMenu menu)
    {
        var button = new MainMenuItemLoader<MessageButton>(
            "prefabs/ui/item/message_button", item => item.OnClick += Show, ButtonSiblingIndex);
        // The button goes in first and does not wait for the icons and the config.
        yield return button.Load(assetsContainer, menu);
        // Both loads are started before either is awaited, so they can run side by side.
        var icons = assetsContainer.LoadAssetAsync<Sprite[]>("graphics/atlas/social_media_icons");
        var config = assetsContainer.LoadAssetAsync<SocialMediaConfig>("configs/social_media_config");
        yield return icons;
        yield return config;
        // Makes one button for each configured page, in the order of the config. The icon is
        // looked up by name and may be null.
        _socialMediaButtons =
            [.. config.Demand().socialMedia.Select(page => new SocialMediaButtonInfo(icons.obj.FindSprite(page.iconName), page.link))];
    }

    public void Dispose() => _window.Dispose();

    private void Show() => _window.Use(view => view.Show());

    private void Connect(IBetaInfoView view)
    {
        view.FillWith(_socialMediaButtons);
        view.OnSocialMediaButtonClick += OpenPage;
    }

    private void OpenPage(string link)
    {
        if (_urlOpener.CanOpenUrl(link))
            _urlOpener.OpenUrl(link);
        else
            _guiEngine.ShowMessageDialog("common/ID_CANNOT_OPEN_URL", localizeMessage: true);
    }

    private sealed record SocialMediaButtonInfo(Sprite? icon, string link) : ISocialMediaButtonInfo;
}
