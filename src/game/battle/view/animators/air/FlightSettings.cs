namespace MapRoom.BattleView;

/// <summary>How planes fly: world units, seconds and degrees. Heights count from the ground.</summary>
/// <param name="maxHeight">The cruise height between two airfields.</param>
/// <param name="maxHeightDistance">The part of that way that the climb takes, and the descent.</param>
/// <param name="planeScale">The size of a plane in the air against that on its base: a formation must not hide its target.</param>
public sealed record FlightSettings(
    float speed = 1,
    int maxPlanesAmount = 6,
    float minFlyHeight = 1.5f,
    float maxFlyHeight = 3,
    float minPauseBetweenPlanes = 0.5f,
    float maxPauseBetweenPlanes = 2,
    float minRotationRadius = 2,
    float maxRotationRadius = 6,
    int attackPathPointsAmount = 10,
    float minAttackDistance = 4,
    float maxAttackDistance = 6,
    float angularSpeed = 45,
    float minLandingDistance = 2,
    float maxLandingDistance = 6,
    float fallAngle = 45,
    float fallSpeed = 1,
    float maxHeight = 2,
    float maxHeightDistance = 2,
    float planeScale = 1);
