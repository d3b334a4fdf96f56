using Myra.Graphics2D.UI;

namespace MapRoom.Framework;

/// <summary>Where a connection line begins or ends: so many pixels at 100 % below the centre of a control.</summary>
public readonly record struct TreeJoint(Widget control, int below = 0);
