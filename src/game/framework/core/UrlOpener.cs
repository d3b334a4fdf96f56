using MapRoom.Engine.Hosts;

namespace MapRoom.Framework;

/// <summary>Opens only http and https URLs, since an address may come from a data file.</summary>
public sealed class UrlOpener(IHost host) : BaseObject, IUrlOpener
{
    public void OpenUrl(string url)
    {
        if (Uri.TryCreate(url, UriKind.Absolute, out var page) && (page.Scheme == Uri.UriSchemeHttp || page.Scheme == Uri.UriSchemeHttps))
            host.OpenPage(page);
        else
            Log.Error($"not a web address, not opened: {url}");
    }

    public bool CanOpenUrl(string url) => true;
}
