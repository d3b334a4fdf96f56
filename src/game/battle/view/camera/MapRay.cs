using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>A line of sight; the direction has length one.</summary>
public readonly record struct MapRay(Vector3 origin, Vector3 direction);
