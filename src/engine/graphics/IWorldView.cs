using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Engine.Graphics;

/// <summary>Draws what lies behind the windows: the battle's map, the menus' backdrop, the logos.</summary>
public interface IWorldView
{
    /// <summary>Called once a frame with the back buffer set and cleared; it must be set again at the end.</summary>
    void Draw(GraphicsDevice device);

    /// <summary>Called before the back buffer is set, for pictures drawn into targets.</summary>
    void Prepare(GraphicsDevice device);
}
