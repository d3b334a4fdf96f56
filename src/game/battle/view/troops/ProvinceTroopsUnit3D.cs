using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>One figure on the map: it turns, moves, fights and falls.</summary>
public sealed class ProvinceTroopsUnit3D : BaseBehaviour
{
    /// <summary>Calls back on arrival; at once when the figure cannot move.</summary>
    public void ShowRelocateAnimation(Vector3 from, Vector3 to, TroopsAnimationEventDelegate? finishedCallback) => throw new NotImplementedException();

    /// <summary>Puts a moving figure at its destination, which calls back.</summary>
    public void CancelRelocationAnimation() => throw new NotImplementedException();
}
