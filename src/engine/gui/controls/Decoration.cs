using Microsoft.Xna.Framework;

namespace MapRoom.Engine.Gui;

/// <summary>A picture or frame over other controls that lets the mouse through to them.</summary>
public sealed class Decoration : Picture
{
    public override bool InputFallsThrough(Point localPos) => true;
}
