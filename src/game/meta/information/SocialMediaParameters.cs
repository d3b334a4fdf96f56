/*
 * One configured page: its link and the name that finds its icon.
 */
namespace MapRoom.Meta;

public sealed record SocialMediaParameters(string iconName, string link);
