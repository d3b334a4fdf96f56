using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Meta;

[Collection("Screens")]
public sealed class InformationTests
{
    [Fact]
    public void The_credits_link_to_the_sites_that_they_cite()
    {
        using var game = TestedGame.StartAtMenu();
        OpenCredits(game);
        game.Press(Key.Escape);
        OpenCredits(game);

        game.Click("BetaInfoView/socialMediaParent/1");

        Assert.Matches(@"version [\d.]+R\.", game.TextOf("BetaInfoView/credits"));
        Assert.Equal(["game-icons.net", "www.geonames.org", "creativecommons.org"], game.TextsOf("BetaInfoView/socialMediaParent"));
        Assert.Equal([new Uri("https://www.geonames.org")], game.Host.OpenedPages);
    }

    [Theory]
    [InlineData("", true, "ui/ID_CONSENT_TEXT")]
    [InlineData("https://example.org/privacy", true, null)]
    [InlineData("https://example.org/privacy", false, "gdrp/ID_CANNOT_OPEN_PRIVACY_URL")]
    public void The_privacy_button_opens_the_configured_page_or_shows_a_text(string address, bool canOpen, string? message)
    {
        var opener = new Stub<IUrlOpener>().With(nameof(IUrlOpener.CanOpenUrl), canOpen);
        var dialogs = new Dialogs();
        var config = new Stub<IGeneralGameConfig>().With(nameof(IGeneralGameConfig.privacyPolicyUrl), address);

        new ShowGDPRSettingsAction(opener.Object, dialogs, config.Object).Perform(completedCallback: null);

        Assert.Equal(message, dialogs.Shown.SingleOrDefault());
        Assert.Equal(message == null, opener.Calls.Contains(nameof(IUrlOpener.OpenUrl)));
    }

    private static void OpenCredits(TestedGame game)
    {
        game.Click("MainMenuWidget/MessageButton");
        game.WaitForWindow(nameof(BetaInfoView));
    }
}
