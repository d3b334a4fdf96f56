using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Troops and ships move over the ground at a steady speed.</summary>
public sealed class LandTroopsRelocationAnimator : TroopsRelocationAnimator
{
    /// <summary>World units a second.</summary>
    private const float Speed = 1;

    protected override Tween CreateMove(Vector3 from, Vector3 to) => CreateLeg(to, Vector3.Distance(from, to) / Speed);
}
