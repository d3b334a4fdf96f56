/*
 * Supplies fixed scene addresses and derives a battle's from its map name: "Alps" gives
 * "scenes/alps".
 */
namespace MapRoom.Framework;

/// <summary>The addresses of the game's scenes.</summary>
public static class ScenePaths
{
    public const string Splash = "scenes/splash";
    public const string Common = "scenes/common";
    public const string Meta = "scenes/meta";

    public static string Battle(string mapName) => "scenes/" + mapName.ToLowerInvariant();
}
