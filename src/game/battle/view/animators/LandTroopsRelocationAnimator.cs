using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Troops and ships move over the ground at a steady speed.</summary>
public sealed class LandTroopsRelocationAnimator : TroopsRelocationAnimator
{
    /// <summary>World units a second. Slower marches would make a replay longer than on the flat map, where they take no time.</summary>
    private const float Speed = 4;

    protected override Tween CreateMove(Vector3 from, Vector3 to) => CreateLeg(to, Vector3.Distance(from, to) / Speed);
}
