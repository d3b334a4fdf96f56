using Microsoft.Xna.Framework.Graphics;

namespace MapRoom.Engine.Graphics;

/// <summary>Draws what lies behind the GUI: the battle's map, the menus' backdrop, the logos.</summary>
public interface IWorldView
{
    /// <summary>Called once a frame with the back buffer bound and cleared; it must still be bound on return.</summary>
    void Draw(GraphicsDevice device);

    /// <summary>Called before the back buffer is bound, for drawing into render targets.</summary>
    void Prepare(GraphicsDevice device);
}
