/*
 * What a link button shows and opens; the icon may be null.
 */
namespace MapRoom.Meta;

public interface ISocialMediaButtonInfo
{
    Sprite? icon { get; }
    string link { get; }
}
