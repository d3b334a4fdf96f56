namespace MapRoom.ContentCheck;

/// <summary>Is each link of the menus an absolute http or https address, and has each button its icon?</summary>
public sealed class LinksLeadToWebPages : IContentCheck
{
    private const string Links = "configs/social_media_config", General = "configs/general_game_parameters";

    public void Run(Pack pack, Faults faults)
    {
        foreach (var page in pack.Get<SocialMediaConfig>(Links).socialMedia)
        {
            ExpectWebPage(page.link, faults.In(Links));
            faults.In(Links).Known("sprite", page.iconName, pack.Sprites("graphics/atlas/social_media_icons"));
        }
        if (pack.Get<GeneralGameParameters>(General).privacyPolicyUrl is { Length: > 0 } policy)
            ExpectWebPage(policy, faults.In(General).At("privacyPolicyUrl"));
    }

    private static void ExpectWebPage(string link, Faults faults) => faults.Expect(
        Uri.TryCreate(link, UriKind.Absolute, out var page) && page.Scheme is "http" or "https",
        $"«{link}» is no absolute http or https address");
}
