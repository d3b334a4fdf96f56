using System.Numerics;

namespace MapRoom.World;

/// <summary>Where an object of a province stands in the world and on the flat map.</summary>
public readonly record struct ProvinceObjectLocation(Vector3 object3dModePosition, Vector3 object3dModeRotation, Vector2 object2dModePosition)
{
    public ProvinceObjectLocation(Vector3 position) : this(position, Vector3.Zero) { }

    public ProvinceObjectLocation(Vector3 position, Vector3 rotation) : this(position, rotation, new Vector2(position.X, position.Z)) { }
}
