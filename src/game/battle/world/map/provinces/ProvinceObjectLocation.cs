using System.Numerics;

namespace MapRoom.World;

/// <summary>Where an object of a province stands in the world, and how it is turned, in degrees.</summary>
public readonly record struct ProvinceObjectLocation(Vector3 object3dModePosition, Vector3 object3dModeRotation = default);
