using Microsoft.Xna.Framework;

namespace MapRoom.Framework;

/// <summary>A line between two elements of a tree: a picture that stands upright, turned and stretched.</summary>
public sealed class TreeElementConnectLine : View
{
    private float lineExtensionDelta = 0;
    private string unlockedSprite = "", unlockableSprite = "", lockedSprite = "";
    private TreeJoint _start, _end;

    public void Connect(TreeJoint start, TreeJoint end)
    {
        _start = start;
        _end = end;
        Place();
    }

    public void SetState(TreeElementState state) => Root.Background = state switch
    {
        TreeElementState.Unlocked => Skin.Current.Frame(unlockedSprite),
        TreeElementState.Locked => new TiledFrame(lockedSprite),
        _ => Skin.Current.Frame(unlockableSprite),
    };

    /// <summary>Degrees from straight down to the direction of the end; positive when the end lies to the right.</summary>
    public static float AngleBetween(Vector2 start, Vector2 end) =>
        start == end ? 0 : MathHelper.ToDegrees(MathF.Atan2(end.X - start.X, end.Y - start.Y));

    internal void Place()
    {
        var start = PlaceOf(_start);
        var end = PlaceOf(_end);
        var length = (int)(Vector2.Distance(start, end) + Skin.Current.Lengths.Of((int)lineExtensionDelta));
        var width = Root.Width ?? 0;
        var middle = (start + end) / 2;
        Root.Rotation = -AngleBetween(start, end);
        Root.Height = length;
        Root.Arrange(new Rectangle((int)middle.X - width / 2, (int)middle.Y - length / 2, width, length));
    }

    private Vector2 PlaceOf(TreeJoint joint)
    {
        var centre = joint.control.ToGlobal(joint.control.Bounds.Size.ToVector2() / 2);
        return Root.Parent.ToLocal(centre) + new Vector2(0, Skin.Current.Lengths.Of(joint.below));
    }
}
