namespace MapRoom.Framework;

public static class RegimeIds
{
    public const string Meta = "meta";
    public const string Battle = "battle";
}
