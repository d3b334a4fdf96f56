namespace MapRoom.Engine.Graphics;

public static class SpriteAtlases
{
    /// <summary>The sprite of this name; null when there is none, or no atlas.</summary>
    public static Sprite? FindSprite(this Sprite[]? atlas, string name) => Array.Find(atlas ?? [], sprite => sprite.name == name);
}
