/*
 * Separates opening a page from asking whether it can be opened.
 */
namespace MapRoom.Framework;

public interface IUrlOpener
{
    void OpenUrl(string url);

    bool CanOpenUrl(string url);
}
