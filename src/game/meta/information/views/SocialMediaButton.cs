namespace MapRoom.Meta;

/// <summary>Names the site beside its icon, so that the player knows where the browser will go.</summary>
public sealed class SocialMediaButton : PlateView<SocialMediaButton>
{
    private Picture icon = null!;
    private TextLabel site = null!;

    public string link { get; private set; } = "";

    public void FillWith(ISocialMediaButtonInfo info)
    {
        icon.Sprite = info.icon;
        link = info.link;
        site.Text = Uri.TryCreate(link, UriKind.Absolute, out var page) ? page.Host : link;
    }
}
