using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>Where a sign that points at a province stands: above the figures in the near levels, on the ground in the flat ones.</summary>
public static class SignPlace
{
    private const float OnTheGround = 0.01f;

    private static readonly Vector3 Raised = new(0, 1, -0.5f);

    public static Vector3 Over(Vector3 provinceCenter, bool isNear) =>
        isNear ? provinceCenter + Raised : provinceCenter with { Y = OnTheGround };
}
